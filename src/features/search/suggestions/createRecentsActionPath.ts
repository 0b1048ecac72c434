import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';

const EARLIER_SOURCES = ['s', 'S', 'source', 'SOURCE'];

/** Action path of a recent search, which opens the same search again. */
export function createRecentsActionPath(actionPath: string): string {
  const { pathname, queryParams } = LDUrlUtilities.urlFromString(actionPath);
  const params = Object.entries(queryParams).filter(([name]) => !EARLIER_SOURCES.includes(name));
  return LDUrlUtilities.appendQueryParams(pathname, {
    ...Object.fromEntries(params),
    QUERY_SOURCE: FeedQuerySource.RecentSearch,
  });
}
