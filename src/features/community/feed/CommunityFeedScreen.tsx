import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useCommunityExperimentTabEnabled } from '@/config/experiments/features';
import { FeedContentType } from '@/config/FeedContentType';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid } from '@/domain/feed/FeedGrid';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { GetCommunityFeedDocument } from '@/graphql/generated/community';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CommunityRoute } from '@/navigation/routes/community';
import { useExposureTracker } from '@/state/exposure/useExposureTracker';
import { CommunityFeedLoader } from './CommunityFeedLoader';
import { communityCells } from './CommunityPostCell';
import { CommunityWelcomeBanner } from './CommunityWelcomeBanner';
import { communityPresentation } from './communityPresentation';
import { WELCOME_BANNER_EXPOSURE_CONFIG } from './exposures';
import { PostAQuestionFab } from './PostAQuestionFab';
import { useCommunityFeedModifier } from './useCommunityFeedModifier';
import { useCommunityFeedQuery } from './useCommunityFeedQuery';
import { YourCommunityPostsHeader } from './YourCommunityPostsHeader';

const TEST_ID = 'CommunityFeedScreen';

/** The home page of the community: what the neighbors ask. */
export const CommunityFeedScreen = withScreenGate(
  () => {
    const { filteredCommunityPosts } = useCommunityFeedModifier();
    return (
      <FeedProvider
        {...useCommunityFeedQuery(GetCommunityFeedDocument)}
        feedContentType={FeedContentType.Community}
        feedPresentation={communityPresentation}
        cacheKeyPrefix="communityFeed"
        feedTilesModifier={filteredCommunityPosts}
        refetchOnSessionChange
      >
        <EmbeddedCommunityFeedScreen />
      </FeedProvider>
    );
  },
  () => useCommunityExperimentTabEnabled().isCommunityEnabled,
);

function EmbeddedCommunityFeedScreen() {
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const gridRef = useHomeTabFeedGrid();
  const { feedTiles, feedError } = useProvideFeed();
  const welcome = useExposureTracker(WELCOME_BANNER_EXPOSURE_CONFIG);
  useScreenEvents(CommunityRoute.CommunityFeed);
  useVerticalsLandingTracking(CommunityRoute.CommunityFeed, BrazeVerticalName.Community);
  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={CommunityRoute.CommunityFeed} edges={['left', 'right']} testId={TEST_ID}>
        <ScrollAwayContainer variant="subheader" visible={isChosen} cx={styles.header}>
          <ScrollAwayElement visible={isChosen}>
            <CommunityWelcomeBanner exposure={welcome} />
          </ScrollAwayElement>
          <ScrollAwayElement sticky visible={isChosen}>
            <YourCommunityPostsHeader />
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <FeedGrid
          cells={communityCells}
          gridRef={gridRef}
          loadingState={<CommunityFeedLoader />}
          testId={`${TEST_ID}.Content`}
        />
        {!feedError && <PostAQuestionFab />}
      </Screen>
    </PerformanceView>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  header: { backgroundColor: palette.background.default },
}));
