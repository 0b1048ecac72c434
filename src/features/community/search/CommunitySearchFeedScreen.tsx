import { useIntl } from 'react-intl';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { FeedContentType } from '@/config/FeedContentType';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid } from '@/domain/feed/FeedGrid';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import type { SearchParams } from '@/domain/feed/searchParams';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { GetCommunitySearchFeedDocument } from '@/graphql/generated/community';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { CommunityRoute } from '@/navigation/routes/community';
import { useRouteParams } from '@/navigation/useRouteParams';
import { CommunityFeedLoader } from '../feed/CommunityFeedLoader';
import { communityCells } from '../feed/CommunityPostCell';
import { communityPresentation } from '../feed/communityPresentation';
import { useCommunityFeedQuery } from '../feed/useCommunityFeedQuery';
import { searchMessages as messages } from './search.messages';

const TEST_ID = 'CommunitySearchFeedScreen';
const HEADER_HEIGHT = 64;

/** The questions that match a search. */
export function CommunitySearchFeedScreen() {
  const search = useRouteParams<SearchParams>();
  const { query, params } = useCommunityFeedQuery(GetCommunitySearchFeedDocument);
  useScreenEvents(CommunityRoute.CommunitySearchFeed);
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
      <FeedProvider
        query={query}
        params={{ ...search, ...params }}
        feedContentType={FeedContentType.Community}
        feedPresentation={communityPresentation}
        cacheKeyPrefix="communitySearch"
        refetchOnSessionChange
      >
        <CommunitySearchFeedScreenInternal />
      </FeedProvider>
    </ScrollAwayProvider>
  );
}

function CommunitySearchFeedScreenInternal() {
  const { formatMessage } = useIntl();
  const gridRef = useHomeTabFeedGrid();
  const { feedTiles } = useProvideFeed();
  useToggleBottomTabBar();
  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={CommunityRoute.CommunitySearchFeed} edges={['top', 'left', 'right']} testId={TEST_ID}>
        <FeedContentContainer>
          <ScrollAwayContainer>
            <ScrollAwayElement>
              <FeedHeader
                suffix={formatMessage(messages.inCommunity)}
                searchSuggestionTabRouteName={CommunityRoute.CommunityFeed}
                testId={`${TEST_ID}.Header`}
              />
            </ScrollAwayElement>
          </ScrollAwayContainer>
          <FeedGrid
            cells={communityCells}
            gridRef={gridRef}
            loadingState={<CommunityFeedLoader />}
            emptyState={
              <EmptyStateWrapper
                title={formatMessage(messages.emptyTitle)}
                description={formatMessage(messages.emptyDescription)}
                testId="CommunitySearchFeedEmptyState"
              />
            }
            testId={`${TEST_ID}.Content`}
          />
        </FeedContentContainer>
      </Screen>
    </PerformanceView>
  );
}
