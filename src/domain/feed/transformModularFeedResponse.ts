import type { GetModularFeedQuery, GetSearchFeedQuery } from '@/graphql/generated/feed';
import { FeedAdditions } from '@/graphql/generated/schema';

type Answer = Partial<GetModularFeedQuery & GetSearchFeedQuery>;
type ModularFeed = NonNullable<GetModularFeedQuery['modularFeed']>;
type SearchFeed = NonNullable<GetSearchFeedQuery['search']>;

/** Feed answers come in two forms: makes one record of either. */
export function transformModularFeedResponse(data: Answer | undefined) {
  if (data?.search) return fromSearchFeed(data.search);
  return data?.modularFeed ? fromModularFeed(data.modularFeed) : undefined;
}

const fromSearchFeed = (search: SearchFeed) => ({
  query: search.query || undefined,
  looseTiles: search.feedItems ?? [],
  modules: [],
  feedOptions: search.feedOptions ?? [],
  feedPresentation: search.feedPresentation ?? undefined,
  forcedCategory: search.forcedCategory ?? undefined,
  searchSuggestion: search.searchSuggestion ?? undefined,
  searchData: search.searchData ?? undefined,
  searchAlert: search.searchAlert ?? undefined,
  nextPageCursor: search.nextPageCursor ?? undefined,
  requestTimeMetadata: search.requestTimeMetadata ?? undefined,
  filters: [],
});

function fromModularFeed(feed: ModularFeed) {
  const { query, categoryInfo, searchAlert } = feed;
  return {
    query: query?.originalQuery ?? undefined,
    looseTiles: feed.looseTiles ?? [],
    modules: feed.modules ?? [],
    feedOptions: feed.legacyFeedOptions ?? [],
    feedPresentation: feed.feedAdditions?.includes(FeedAdditions.VehicleDetails)
      ? { columnCount: 2, showDetailsOnTiles: true }
      : undefined,
    forcedCategory: categoryInfo?.categoryId ? { id: categoryInfo.categoryId } : undefined,
    searchSuggestion: query?.suggestedQuery
      ? {
          itemSource: query.decisionType,
          originalQuery: query.originalQuery,
          suggestedQuery: query.suggestedQuery,
        }
      : undefined,
    searchData: feed.analyticsData ?? undefined,
    searchAlert: searchAlert?.alertId ? { alertId: searchAlert.alertId } : undefined,
    nextPageCursor: feed.pageCursor || undefined,
    requestTimeMetadata: feed.requestTimeMetadata ?? undefined,
    filters: feed.filters ?? [],
  };
}
