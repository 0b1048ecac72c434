import { useIsFocused } from '@react-navigation/native';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useIsJobsScrollAwayNavigation } from '@/config/experiments/jobs';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedStickyHeader } from '@/domain/feed/header/FeedStickyHeader';
import { useUnifiedHomeScreenContext } from '@/domain/search/UnifiedHomeScreenContext';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { JobsHighIntentBar } from '../JobsHighIntentBar';
import { JobPostingActionsRow } from './JobPostingActionsRow';
import { JobsFeedList } from './JobsFeedList';
import { useInjectMicroProfileTiles } from './useInjectMicroProfileTiles';

const SCREEN_NAME = '/jobs-feed';
const TEST_ID = 'jobs-feed-screen';

const JOBS_PARAMS = { QUERY_SOURCE: FeedQuerySource.Jobs };

/** The jobs around somebody, as one of the tabs below the bar of the home pages. */
export function EmbeddedJobsFeedScreen() {
  const { jobsFeedProviderRef } = useUnifiedHomeScreenContext();
  const { injectMicroProfileTiles } = useInjectMicroProfileTiles();
  useScreenEvents(SCREEN_NAME);
  useVerticalsLandingTracking(SCREEN_NAME, BrazeVerticalName.Jobs);
  return (
    <FeatureHighlightScreenProvider>
      <Screen name={SCREEN_NAME} edges={['left', 'right']} disableKeyboardAvoidance testId={TEST_ID}>
        <FeedProvider
          ref={jobsFeedProviderRef}
          params={JOBS_PARAMS}
          feedTilesModifier={injectMicroProfileTiles}
        >
          <InternalJobsFeedScreen />
        </FeedProvider>
      </Screen>
    </FeatureHighlightScreenProvider>
  );
}

function InternalJobsFeedScreen() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const isChosen = useIsChosenTab();
  const { isJobsHIBPinnedEnabled, isFullScrollEnabled } = useIsJobsScrollAwayNavigation(isFocused);
  const { feedTiles } = useProvideFeed();
  usePerformanceView({ interactive: feedTiles.length > 0 });

  const shortcuts = (suffix: string) => <JobsHighIntentBar testId={`${TEST_ID}.highIntentBar${suffix}`} />;
  const filters = (suffix: string) => <FeedStickyHeader testId={`${TEST_ID}.stickyHeader${suffix}`} />;
  const [first, second] = isJobsHIBPinnedEnabled
    ? [filters('.scrollAway'), shortcuts('.pinned')]
    : [shortcuts(''), filters('')];

  return (
    <>
      <ScrollAwayContainer variant="subheader" visible={isChosen} cx={styles.header}>
        <ScrollAwayElement visible={isChosen}>{first}</ScrollAwayElement>
        <ScrollAwayElement visible={isChosen} sticky={!isFullScrollEnabled}>
          {second}
        </ScrollAwayElement>
      </ScrollAwayContainer>
      <JobsFeedList />
      <JobPostingActionsRow />
    </>
  );
}

const useStyles = makeStyles(({ palette }) => ({ header: { backgroundColor: palette.background.default } }));
