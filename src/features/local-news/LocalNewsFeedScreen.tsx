import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useLogOnce } from '@/analytics/useLogOnce';
import { FeedContentType } from '@/config/FeedContentType';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid, type FeedGridCells } from '@/domain/feed/FeedGrid';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { FeedTile } from '@/domain/feed/tiles';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useLocalNewsAnalytics } from '@/domain/local-news/useLocalNewsAnalytics';
import { useLocalNewsExperiment } from '@/domain/local-news/useLocalNewsExperiment';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { SearchLocationButton } from '@/domain/location/picker/SearchLocationButton';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { GetLocalNewsFeedDocument } from '@/graphql/generated/news';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { LocalNewsEmptyState } from './LocalNewsEmptyState';
import { LocalNewsFeedListLoader } from './LocalNewsFeedListLoader';
import { LocalNewsCell } from './LocalNewsFeedTile';

const TEST_ID = 'LocalNewsFeedScreen';

const query = { document: GetLocalNewsFeedDocument };
const feedPresentation = { columnCount: 1, showDetailsOnTiles: false };
const cells: FeedGridCells = { [ModularFeedTileType.LocalNews]: LocalNewsCell };

/** The news partner sends some articles twice. */
function withoutRepeats(tiles: readonly FeedTile[]) {
  const seen = new Set<string>();
  return tiles.filter(({ tileId }) => !seen.has(tileId) && seen.add(tileId));
}

/** The home page of the news around the place where people search. */
export const LocalNewsFeedScreen = withScreenGate(
  () => (
    <FeedProvider
      query={query}
      feedContentType={FeedContentType.LocalNews}
      feedPresentation={feedPresentation}
      cacheKeyPrefix="localNewsFeed"
      feedTilesModifier={withoutRepeats}
    >
      <EmbeddedLocalNewsFeedScreen />
    </FeedProvider>
  ),
  () => useLocalNewsExperiment().isLocalNewsEnabled,
);

function EmbeddedLocalNewsFeedScreen() {
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const gridRef = useHomeTabFeedGrid();
  const { feedTiles } = useProvideFeed();
  const { logUserViewedLocalNewsFeed, logArticleViewInFeed } = useLocalNewsAnalytics();
  useScreenEvents(LocalNewsRoute.LocalNewsFeed);
  useVerticalsLandingTracking(LocalNewsRoute.LocalNewsFeed, BrazeVerticalName.LocalNews);
  useLogOnce(logUserViewedLocalNewsFeed);
  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={LocalNewsRoute.LocalNewsFeed} edges={['left', 'right']} testId={TEST_ID}>
        <ScrollAwayContainer variant="subheader" visible={isChosen}>
          <ScrollAwayElement sticky visible={isChosen} cx={styles.place}>
            <SearchLocationButton pickerType={LocationPickerType.LocalNews} />
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <FeedGrid
          cells={cells}
          gridRef={gridRef}
          loadingState={<LocalNewsFeedListLoader />}
          emptyState={<LocalNewsEmptyState testId="FeedEmptyState" />}
          onTileSeen={(tile) => {
            if ('localNews' in tile && tile.localNews) logArticleViewInFeed(tile.localNews);
          }}
          testId={`${TEST_ID}.Content`}
        />
      </Screen>
    </PerformanceView>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  place: { paddingHorizontal: spacing(2), backgroundColor: palette.background.default },
}));
