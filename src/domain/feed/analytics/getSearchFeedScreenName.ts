import { LDSearchScreenName } from '@/analytics/search/searchNames';
import type { SearchParams } from '../searchParams';

/** The screen name under which analytics know the results of a search. */
export function getSearchFeedScreenName({ query, q, cid }: SearchParams) {
  if (query || q) return LDSearchScreenName.Search;
  return cid ? LDSearchScreenName.Category : LDSearchScreenName.Browse;
}
