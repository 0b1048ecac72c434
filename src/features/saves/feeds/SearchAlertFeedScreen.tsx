import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useSearchFeedInteractions } from '@/domain/feed/analytics/useSearchFeedInteractions';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import type { SearchParams } from '@/domain/feed/searchParams';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { ActionText } from '@/kit/core/screen/ActionText';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FavoritesRoute, FeedRoute } from '@/navigation/routes/search';
import { useRouteParams } from '@/navigation/useRouteParams';
import { randomUUID } from '@/platform/device/random';
import { feedsMessages as messages } from './feeds.messages';

const TEST_ID = 'SearchAlertFeedScreen';

/** Items that a search alert has found. */
export function SearchAlertFeedScreen() {
  const params = useRouteParams<SearchParams>();
  const [userSearchId] = useState(randomUUID);
  useScreenEvents(FeedRoute.SearchAlertFeed);
  return (
    <Screen name={FeedRoute.SearchAlertFeed} disableKeyboardAvoidance>
      <FeedProvider params={{ ...params, userSearchId }}>
        <SearchAlertFeed />
      </FeedProvider>
    </Screen>
  );
}

function SearchAlertFeed() {
  const { formatMessage } = useIntl();
  const { query, loading } = useProvideFeed();
  const isOpenedByLink = useRoute().path !== undefined;
  const interactions = useSearchFeedInteractions();
  usePerformanceView({ interactive: !loading });
  return (
    <>
      <TitledHeader
        title={query}
        rightAction={
          isOpenedByLink && (
            <ActionText onClick={() => LDNavigation.navigateToRoute(FavoritesRoute.SavedSearches)}>
              {formatMessage(messages.manageLabel)}
            </ActionText>
          )
        }
        BackButtonProps={{ testId: `${TEST_ID}.backButton` }}
      />
      <ScreenContent>
        <RefreshPlaceContext value="header">
          <LegacyFeedGrid
            {...interactions}
            testId={`${TEST_ID}.feedGrid`}
            emptyStateOverrideComponent={
              <EmptyStateWrapper
                icon={<SearchOutlined fontSize="large" />}
                title={formatMessage(messages.alertEmptyTitle)}
                description={formatMessage(messages.alertEmptyDescription)}
              />
            }
          />
        </RefreshPlaceContext>
      </ScreenContent>
    </>
  );
}
