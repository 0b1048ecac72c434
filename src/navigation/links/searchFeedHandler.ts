import { JobsActionPath } from '../routes/jobs';
import { BrowseActionPath, ItemFeedActionPath } from '../routes/search';
import { Url } from '../url/Url';
import { FeedQuerySource } from './FeedQuerySource';

/** Which feed a search opens, by its query. The query goes along as it came. */
export function searchFeedHandler({ query }: { query?: string }): string {
  if (!query) return ItemFeedActionPath.ItemsSearchFeed;
  const params = Url.parseQueryParams(query);
  if (params.curated_type) return `${BrowseActionPath.RecommendedItemsFeed}?${query}`;
  if (params.QUERY_SOURCE === FeedQuerySource.Jobs) return `${JobsActionPath.JobsSearchFeed}?${query}`;
  const hasSource = params.QUERY_SOURCE || params.query_source;
  const source = hasSource ? '' : `&QUERY_SOURCE=${FeedQuerySource.ActionPath}`;
  return `${ItemFeedActionPath.ItemsSearchFeed}?${query}${source}`;
}
