import { useLayoutEffect } from 'react';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { FeedEventNames } from '@/domain/feed/analytics/feedEvents';
import { useFeedInteractedAnalytics } from '@/domain/feed/analytics/useFeedInteractedAnalytics';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useEnforceUnsupportedShippingLocations } from '@/domain/feed/useShippingSupportedDeliveryMethodFilter';
import { splash } from '@/platform/screen/splash';

/** The tiles of the "For sale" home feed. A second press on the Home tab brings it to its top, and then anew. */
export function LegacyItemHomeFeedGrid() {
  const grid = useHomeTabFeedGrid();
  const { searchSessionId, searchParams, initialLoad } = useProvideFeed();
  const interactions = useFeedInteractedAnalytics({
    eventName: FeedEventNames.BrowseInteracted,
    searchSessionId,
    feedParams: searchParams,
  });
  usePerformanceView({ interactive: !initialLoad });
  useEnforceUnsupportedShippingLocations();
  // Before the next painting: the tiles are in the page by then, and people would wait for one more.
  useLayoutEffect(() => {
    if (!initialLoad) splash.hide();
  }, [initialLoad]);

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
