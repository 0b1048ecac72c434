import { useEffect, useEffectEvent } from 'react';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid } from '@/domain/feed/FeedGrid';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useLocalEventsPostFlowGate } from '@/domain/local-events/useLocalEventGates';
import { useLocalEventsV2Experiment } from '@/domain/local-events/useLocalEventsV2Experiment';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { GetLocalEventFeedDocument } from '@/graphql/generated/events';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useLocalEventsAnalytics } from '../useLocalEventsAnalytics';
import { useLocalEventsImagesExperiment } from '../useLocalEventsImagesExperiment';
import { EventPostFlowFab } from './EventPostFlowFab';
import { LocalEventsEmptyState } from './LocalEventsEmptyState';
import { LocalEventsFeedFilterBar } from './LocalEventsFeedFilterBar';
import { LocalEventFeedListLoader, LocalEventsFeedListLoaderV2 } from './LocalEventsFeedLoader';
import { eventCells, eventFeedPresentation } from './localEventFeed';

const NAME = LocalEventsRoute.LocalEvents;

const query = { document: GetLocalEventFeedDocument };

/** The home page of the events around the place where people search. */
export const LocalEventsFeedScreen = withScreenGate(
  () => (
    <FeedProvider
      query={query}
      feedPresentation={eventFeedPresentation}
      categoryInfo={false}
      includeSharedFilterParams={false}
      cacheKeyPrefix="localEventFeed"
    >
      <EmbeddedLocalEventsFeedScreen />
    </FeedProvider>
  ),
  () => useLocalEventsV2Experiment().isLocalEventsV2Enabled,
);

function EmbeddedLocalEventsFeedScreen() {
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const gridRef = useHomeTabFeedGrid();
  const { feedTiles, feedError } = useProvideFeed();
  const { isLocalEventsImagesEnabled, isLocalEventsFiltersEnabled } = useLocalEventsImagesExperiment();
  const { isLocalEventPostFlowEnabled } = useLocalEventsPostFlowGate();
  const { logEventTileViewed } = useLocalEventsAnalytics();
  useScreenEvents(NAME);
  useVerticalsLandingTracking(NAME, BrazeVerticalName.LocalEvents);
  useLogEmptyFeed();
  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={NAME} edges={['left', 'right']}>
        <ScrollAwayContainer variant="subheader" visible={isChosen}>
          <ScrollAwayElement sticky visible={isChosen} cx={styles.filters}>
            {isLocalEventsFiltersEnabled && <LocalEventsFeedFilterBar />}
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <FeedGrid
          cells={eventCells}
          gridRef={gridRef}
          loadingState={
            isLocalEventsImagesEnabled ? <LocalEventsFeedListLoaderV2 /> : <LocalEventFeedListLoader />
          }
          emptyState={<LocalEventsEmptyState />}
          onTileSeen={(tile) => {
            if ('localEvent' in tile && tile.localEvent) logEventTileViewed(NAME, tile.localEvent);
          }}
          testId="LocalEventsFeed"
        />
        {!feedError && isLocalEventPostFlowEnabled && <EventPostFlowFab origin={NAME} />}
      </Screen>
    </PerformanceView>
  );
}

function useLogEmptyFeed() {
  const { feedTiles, feedError, loading } = useProvideFeed();
  const { logFeedEmptyState } = useLocalEventsAnalytics();
  const isEmpty = !loading && !feedError && feedTiles.length === 0;
  const log = useEffectEvent(() => logFeedEmptyState(NAME));
  useEffect(() => {
    if (isEmpty) log();
  }, [isEmpty]);
}

const useStyles = makeStyles(({ palette }) => ({
  filters: { backgroundColor: palette.background.default },
}));
