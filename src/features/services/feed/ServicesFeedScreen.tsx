import { useIntl } from 'react-intl';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import { SearchLocationButton } from '@/domain/location/picker/SearchLocationButton';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { GetServiceListingsDocument } from '@/graphql/generated/services';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicesRoute } from '@/navigation/routes/services';
import { useRouteParams } from '@/navigation/useRouteParams';
import { device } from '@/platform/device/device';
import { feedMessages as messages } from './feed.messages';
import { ServicesFeedContent } from './ServicesFeedContent';
import type { ServicesFeedParams } from './ServicesFeedParams';

const TEST_ID = 'ServicesFeedScreen';

const HEADER_HEIGHT = 108;
const STICKY_HEIGHT = 44;

const query = { document: GetServiceListingsDocument };
const feedPresentation = { columnCount: device.isTablet ? 2 : 1, showDetailsOnTiles: true };

/** Providers of a service: people of the town, and the firms of a partner. */
export function ServicesFeedScreen() {
  const { q, category } = useRouteParams<ServicesFeedParams>();
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={STICKY_HEIGHT}>
      <FeedProvider
        feedContentType={FeedContentType.Services}
        params={{ q, cid: category?.id, service_category: category?.name ?? undefined }}
        query={query}
        cacheKeyPrefix="serviceListings"
        feedPresentation={feedPresentation}
      >
        <Results />
      </FeedProvider>
    </ScrollAwayProvider>
  );
}

function Results() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { feedTiles } = useProvideFeed();
  useScreenEvents(ServicesRoute.ServicesSearchFeed);
  useToggleBottomTabBar();
  usePerformanceView({ interactive: feedTiles.length > 0 });
  return (
    <Screen name={ServicesRoute.ServicesSearchFeed} edges={['top', 'left', 'right']} testId={TEST_ID}>
      <FeedContentContainer>
        <ScrollAwayContainer cx={styles.header}>
          <ScrollAwayElement>
            <FeedHeader
              suffix={formatMessage(messages.inServicesSuffix)}
              searchSuggestionTabRouteName={ServicesRoute.Services}
              testId={`${TEST_ID}.Header`}
            />
          </ScrollAwayElement>
          <ScrollAwayElement sticky cx={styles.place}>
            <SearchLocationButton testId={`${TEST_ID}.LocationButton`} />
          </ScrollAwayElement>
        </ScrollAwayContainer>
        <ServicesFeedContent testId={`${TEST_ID}Content`} />
      </FeedContentContainer>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  header: { backgroundColor: palette.background.default },
  place: { paddingHorizontal: spacing(2) },
}));
