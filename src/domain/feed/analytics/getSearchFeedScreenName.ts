import { LDSearchScreenName } from '@/analytics/search/searchNames';
import type { SearchParams } from '../searchParams';

/** How analytics know the results of a search. */
export function getSearchFeedScreenName({ query, q, cid }: SearchParams) {
  if (query || q) return LDSearchScreenName.Search;
  return cid ? LDSearchScreenName.Category : LDSearchScreenName.Browse;
}
