import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import { LDBrowseElementName } from '@/analytics/search/searchNames';
import { useProvideFeed } from '../FeedContext';
import { FeedEventNames } from './feedEvents';
import { getSearchFeedScreenName } from './getSearchFeedScreenName';
import { useFeedInteractedAnalytics } from './useFeedInteractedAnalytics';

/** What the grid reports of the surrounding feed, which shows the results of a search. */
export function useSearchFeedInteractions(screenName?: string) {
  const { searchParams, searchSessionId, categoryInfo } = useProvideFeed();
  const interactions = useFeedInteractedAnalytics({
    eventName: FeedEventNames.SearchInteracted,
    searchSessionId,
    feedParams: searchParams,
  });
  return {
    ...interactions,
    trackFeedTileInteracted: (feedIndex: number, tileId?: string) => {
      interactions.trackFeedTileInteracted(feedIndex, tileId);
      LDAnalyticsKeywordSearch.trackButtonClick({
        elementName: LDBrowseElementName.TileClick,
        screenName: screenName ?? getSearchFeedScreenName(searchParams),
        categoryId: categoryInfo?.categoryId,
      });
    },
  };
}
