import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { FeedEventNames } from './analytics/feedEvents';
import { useFeedInteractedAnalytics } from './analytics/useFeedInteractedAnalytics';
import { useProvideFeed } from './FeedContext';
import { LegacyFeedGrid } from './LegacyFeedGrid';
import { useHomeTabFeedGrid } from './useHomeTabFeedGrid';
import { useEnforceUnsupportedShippingLocations } from './useShippingSupportedDeliveryMethodFilter';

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
