import { FeedContentType } from '@/config/FeedContentType';
import { DELIVERY_FLAGS_FILTER_NAME, DISTANCE_FILTER_NAME } from '@/config/searchParameters';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import type { Filter } from './filter';

/** Default filters: the distance is never something that people have set. */
export const ALWAYS_DEFAULT_FILTERS: readonly string[] = [DISTANCE_FILTER_NAME];

/** Distance and delivery aren't on the page of all filters: they are chosen together with the place. */
export const omitFiltersFromAllFiltersPage = (filters: readonly Filter[]) =>
  filters.filter(({ id }) => id !== DISTANCE_FILTER_NAME && id !== DELIVERY_FLAGS_FILTER_NAME);

/** Category filter: without a keyword, a category is what the feed is about, not what narrows it. */
export const getHasCategoryFilterApplied = (
  feedContentType: FeedContentType,
  { cid, q, query }: SearchParamUpdates = {},
) => feedContentType !== FeedContentType.Jobs && Boolean(cid && (q || query));
