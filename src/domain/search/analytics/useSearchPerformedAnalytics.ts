import { logAppsflyerEvent } from '@/analytics/appsflyer';
import { logBrazeEvent } from '@/analytics/braze';
import { categoryParams } from '@/analytics/categoryParams';
import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import type { FeedContentType } from '@/config/FeedContentType';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { JobsActionPath } from '@/navigation/routes/jobs';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';

/** Search types: how a search was started. */
type SearchType =
  | 'auto_complete'
  | 'category_search'
  | 'external_action_path'
  | 'high_intent'
  | 'keyword_search'
  | 'recent_search'
  | 'see_results'
  | 'similar_items'
  | 'similar_items_explore_more';

interface PerformedSearch {
  type: SearchType;
  /** Action path, whose query, category and source go before those given here. */
  actionPath?: string;
  query?: string;
  categoryId?: string;
  querySource?: string;
  highIntentId?: string;
  userSearchId?: string;
  index?: number;
  originSearchTerm?: string;
  listingId?: string;
  totalRecentSearchSuggestions?: number;
  searchSuggestions?: readonly string[];
}

interface RecentSearchPick {
  actionPath: string;
  index: number;
  querySource?: string;
  userSearchId: string;
  totalRecentSearchSuggestions: number;
}

const LONGEST_SUGGESTIONS = 99;

const jobsPaths = [JobsActionPath.Jobs, JobsActionPath.JobsSearchFeed].map((path) => `/${path}`);

const isJobsFeedActionPath = (pathname: string) => jobsPaths.includes(pathname.replace(/\/$/, ''));

function logSearch(screenName: string, feedName: FeedContentType, search: PerformedSearch) {
  const { pathname, queryParams } = LDUrlUtilities.urlFromString(search.actionPath);
  const query = queryParams.q || search.query;
  const categoryId = queryParams.cid || search.categoryId;
  const querySource = isJobsFeedActionPath(pathname)
    ? FeedQuerySource.Jobs
    : queryParams.QUERY_SOURCE || search.querySource;
  const params = {
    type: search.type,
    feed_name: feedName,
    query,
    category_id: categoryId,
    ...categoryParams(categoryId),
    tile_id: search.highIntentId,
    user_search_id: search.userSearchId,
    index: search.index,
    origin_search_term: search.originSearchTerm,
    listing_id: search.listingId,
    total_recent_search_suggestions: search.totalRecentSearchSuggestions,
    query_source: querySource,
    screen_name: screenName,
    search_suggestions: search.searchSuggestions?.join(',').slice(0, LONGEST_SUGGESTIONS) || undefined,
  };
  logEvent(LDSearchEventType.Performed, params);
  logAppsflyerEvent(LDSearchEventType.Performed, params);
  if (categoryId || query || querySource === FeedQuerySource.Jobs) {
    logBrazeEvent(LDSearchEventType.Performed, params);
  }
}

/** Search reports: each search that somebody starts, by the way in which they did. */
export function useSearchPerformedAnalytics(screenName: string, feedName: FeedContentType) {
  const log = (search: PerformedSearch) => logSearch(screenName, feedName, search);
  return {
    trackAutocompleteSearch: (
      actionPath: string,
      index: number,
      originSearchTerm: string | undefined,
      userSearchId: string,
      searchSuggestions?: readonly string[],
      querySource?: string,
    ) =>
      log({
        type: 'auto_complete',
        actionPath,
        index,
        originSearchTerm,
        userSearchId,
        searchSuggestions,
        querySource,
      }),
    trackCategorySearch: (categoryId: string, userSearchId: string) =>
      log({ type: 'category_search', categoryId, userSearchId }),
    trackExternalActionPathSearch: (actionPath?: string) => {
      if (actionPath) log({ type: 'external_action_path', actionPath });
    },
    trackHighIntentSearch: (actionPath: string, highIntentId: string, index: number, userSearchId: string) =>
      log({ type: 'high_intent', actionPath, highIntentId, index, userSearchId }),
    trackKeywordSearch: (
      query: string,
      categoryId?: string,
      querySource?: string,
      userSearchId?: string,
      searchSuggestions?: readonly string[],
    ) => log({ type: 'keyword_search', query, categoryId, querySource, userSearchId, searchSuggestions }),
    trackRecentSearch: (pick: RecentSearchPick) => log({ type: 'recent_search', ...pick }),
    trackSeeAllResults: (
      query: string,
      categoryId: string | undefined,
      querySource: string | undefined,
      userSearchId: string,
    ) => log({ type: 'see_results', query, categoryId, querySource, userSearchId }),
    trackSimilarItemsSearch: (listingId: string, actionPath: string | undefined, userSearchId: string) =>
      log({ type: 'similar_items', listingId, actionPath, userSearchId }),
    trackSimilarItemsExploreMore: (categoryId: string, query: string, userSearchId: string) =>
      log({ type: 'similar_items_explore_more', categoryId, query, userSearchId }),
  };
}
