import { useRef } from 'react';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { useBottomTabFocusEffect } from '@/frame/bottom-tab/useBottomTabFocusEffect';
import { CoreRoute } from '@/navigation/routes/core';
import { FeedEventNames } from './analytics/feedEvents';
import { useFeedInteractedAnalytics } from './analytics/useFeedInteractedAnalytics';
import { useProvideFeed } from './FeedContext';
import { type FeedGridHandle, LegacyFeedGrid } from './LegacyFeedGrid';
import { useRefreshFeed } from './useRefreshFeed';
import { useEnforceUnsupportedShippingLocations } from './useShippingSupportedDeliveryMethodFilter';

/** The tiles of the "For sale" home feed. A second press on the Home tab brings it to its top, and then anew. */
export function LegacyItemHomeFeedGrid() {
  const grid = useRef<FeedGridHandle>(null);
  const { searchSessionId, searchParams, initialLoad } = useProvideFeed();
  const refresh = useRefreshFeed();
  const interactions = useFeedInteractedAnalytics({
    eventName: FeedEventNames.BrowseInteracted,
    searchSessionId,
    feedParams: searchParams,
  });
  usePerformanceView({ interactive: !initialLoad });
  useEnforceUnsupportedShippingLocations();
  useBottomTabFocusEffect(CoreRoute.HomeStackNavigator, {
    isTopOfScreen: () => grid.current?.isAtTop() ?? true,
    scrollToTop: () => grid.current?.scrollToTop(),
    pullToRefresh: refresh,
  });

  return (
    <LegacyFeedGrid
      {...interactions}
      testId="home-feed"
      gridRef={grid}
      trackFeedTileInteracted={(feedIndex, tileId) => {
        interactions.trackFeedTileInteracted(feedIndex, tileId);
        LDAnalyticsBrowse.trackButtonClick({
          elementName: LDBrowseElementName.TileClick,
          screenName: LDSearchScreenName.Browse,
        });
      }}
    />
  );
}
