import type { FeedContentType } from '@/config/FeedContentType';
import type { SearchParams } from '@/domain/feed/searchParams';

interface FilterScreenContext {
  feedContentType?: FeedContentType;
  searchParams?: SearchParams;
}

/** Screen names in the filter sheet tell searching from browsing. */
export function getFilterScreenName(route: string, context: FilterScreenContext = {}) {
  const { feedContentType = '', searchParams } = context;
  const isSearch = ['q', 'query', 'cid', 'categoryId'].some((name) => searchParams?.[name]);
  const part = searchParams ? (isSearch ? '/Search' : '/Browse') : '';
  return `${feedContentType}${part}${route}`;
}
