import { FeedContentType } from '@/config/FeedContentType';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { getCategory } from '@/domain/categories/categoryTree';
import { useGetCategoryTaxonomyQuery } from '@/graphql/generated/app';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import type { FeedCategoryInfo } from './FeedContext';

import { isJobsFeedContentType, type SearchParams } from './searchParams';

type AnsweredCategory = Partial<NonNullable<FeedAnswerFragment['categoryInfo']>>;

/** Category info: false for none, a fixed one, or one made from the answer. */
export type CategoryInfoOption =
  false | FeedCategoryInfo | ((answered: AnsweredCategory | undefined) => FeedCategoryInfo);

interface CategorySources {
  initialCategoryInfo?: CategoryInfoOption;
  categoryInfo?: AnsweredCategory | null;
  searchParams: SearchParams;
  feedContentType?: FeedContentType;
}

/** Nothing here tells of a failure: one lost answer shall not leave the search without its name. */
const repeated = { httpOptions: { maxConnectionRetries: 3 } };

/** The category that a feed is narrowed to. */
export function useFeedProviderCategoryInfo({
  initialCategoryInfo,
  categoryInfo,
  searchParams,
  feedContentType = FeedContentType.Default,
}: CategorySources): FeedCategoryInfo | undefined {
  const isJobsFeed = isJobsFeedContentType(feedContentType);
  const categoryId = isJobsFeed ? searchParams.JOB_DISCIPLINE : categoryInfo?.categoryId || searchParams.cid;
  const isDerived = Boolean(categoryId) && initialCategoryInfo === undefined;
  // Category tree: most feeds have no category while browsing, so it isn't asked for.
  const { data } = useGetCategoryTaxonomyQuery({
    skip: !isDerived || isJobsFeed,
    context: repeated,
  });

  if (initialCategoryInfo === false || !categoryId) return undefined;
  if (typeof initialCategoryInfo === 'function') return initialCategoryInfo(categoryInfo ?? undefined);
  if (initialCategoryInfo) return initialCategoryInfo;

  const category = isJobsFeed
    ? JobsCategoryMap[categoryId]
    : getCategory(data?.getTaxonomy ?? undefined, categoryId)[0];
  if (!category) return undefined;
  const isForcedCategory = categoryInfo?.isForcedCategory ?? false;
  return { categoryId, categoryName: category.label ?? '', isForcedCategory };
}
