import type { FeedContentType } from '@/config/FeedContentType';
import type { SearchParams } from '@/domain/feed/searchParams';

interface FilterScreenContext {
  feedContentType?: FeedContentType;
  searchParams?: SearchParams;
}

/** Under which name a screen of the filter sheet reports itself: it tells searching from browsing. */
export function getFilterScreenName(route: string, context: FilterScreenContext = {}) {
  const { feedContentType = '', searchParams } = context;
  const isSearch = ['q', 'query', 'cid', 'categoryId'].some((name) => searchParams?.[name]);
  const part = searchParams ? (isSearch ? '/Search' : '/Browse') : '';
  return `${feedContentType}${part}${route}`;
}
