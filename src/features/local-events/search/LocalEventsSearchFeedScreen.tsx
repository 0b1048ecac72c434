import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { FeedGrid } from '@/domain/feed/FeedGrid';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import type { SearchParams } from '@/domain/feed/searchParams';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { GetLocalEventSearchFeedDocument } from '@/graphql/generated/events';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useRouteParams } from '@/navigation/useRouteParams';
import { eventsFeedMessages as messages } from '../feed/feed.messages';
import { LocalEventsEmptyState } from '../feed/LocalEventsEmptyState';
import { LocalEventsFeedFilterBar } from '../feed/LocalEventsFeedFilterBar';
import { LocalEventsFeedListLoaderV2 } from '../feed/LocalEventsFeedLoader';
import { eventCells, eventFeedPresentation } from '../feed/localEventFeed';
import { useLocalEventsAnalytics } from '../useLocalEventsAnalytics';

const NAME = LocalEventsRoute.LocalEventsSearchFeed;
const HEADER_HEIGHT = 112;
const FILTERS_HEIGHT = 56;

const query = { document: GetLocalEventSearchFeedDocument };

/** Results of a search for events. */
export function LocalEventsSearchFeedScreen() {
  const params = useRouteParams<SearchParams>();
  const { logUserViewedLocalEventFeed } = useLocalEventsAnalytics();
  useLogOnce(() => logUserViewedLocalEventFeed(NAME));
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={FILTERS_HEIGHT}>
      <FeedProvider
        params={params}
        query={query}
        feedContentType={FeedContentType.LocalEvents}
        feedPresentation={eventFeedPresentation}
        cacheKeyPrefix="localEventsSearch"
      >
        <Results />
      </FeedProvider>
    </ScrollAwayProvider>
  );
}

function Results() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const gridRef = useHomeTabFeedGrid();
  useScreenEvents(NAME);
  useToggleBottomTabBar();
  return (
    <Screen name={NAME} edges={['top', 'left', 'right']}>
      <FeedContentContainer>
        <ScrollAwayContainer>
          <ScrollAwayElement>
            <FeedHeader
              suffix={formatMessage(messages.inLocalEvents)}
              searchSuggestionTabRouteName={LocalEventsRoute.LocalEvents}
            />
          </ScrollAwayElement>
          <ScrollAwayElement sticky cx={styles.filters}>
            <LocalEventsFeedFilterBar />
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <FeedGrid
          cells={eventCells}
          gridRef={gridRef}
          loadingState={<LocalEventsFeedListLoaderV2 />}
          emptyState={<LocalEventsEmptyState testId="LocalEventsSearchFeedScreen.EmptyState" />}
        />
      </FeedContentContainer>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  filters: { backgroundColor: palette.background.default },
}));
