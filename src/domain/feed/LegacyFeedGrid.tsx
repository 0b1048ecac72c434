import type { ReactElement, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { paramsForNavigationToItemDetailFromFeedTile } from '@/domain/listing/paramsForNavigationToItemDetailFromFeedTile';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import type { ErrorStateProps } from '@/kit/core/error/ErrorState';
import type { GridBand } from '@/kit/native/grid/packGrid';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useFocusedSearchSession } from './analytics/useFocusedSearchSession';
import { EmptyStateWrapper } from './EmptyStateWrapper';
import { useProvideFeed } from './FeedContext';
import { FeedErrorState } from './FeedErrorState';
import { FeedNotice } from './FeedNotice';
import type { FeedGridItem } from './grid/tileGridItem';
import { LDFeedItemsGrid } from './LDFeedItemsGrid';
import type { FeedTile } from './tiles';
import { useFeedContentContainerStyle } from './useFeedContentContainerStyle';
import { type FeedGridHandle, useFeedList } from './useFeedList';
import { useFeedScrollHandler } from './useFeedScrollHandler';
import { useRefreshFeed } from './useRefreshFeed';

export interface LegacyFeedGridProps {
  testId?: string;
  gridRef?: Ref<FeedGridHandle>;
  trackFeedTileInteracted?: (feedIndex: number, tileId: string) => void;
  trackFeedScrollInteracted?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  trackFeedPullToRefreshInteracted?: () => void;
  ErrorStateProps?: Partial<ErrorStateProps>;
  /** An empty state in place of "No results". */
  emptyStateOverrideComponent?: ReactElement;
  disablePullToRefresh?: boolean;
}

/** The tiles of the surrounding `FeedProvider`, with all that belongs to them: paging, refresh, failure, emptiness. */
export function LegacyFeedGrid({
  testId,
  gridRef,
  trackFeedTileInteracted,
  trackFeedScrollInteracted,
  trackFeedPullToRefreshInteracted,
  ErrorStateProps,
  emptyStateOverrideComponent,
  disablePullToRefresh = false,
}: LegacyFeedGridProps) {
  const { screenName } = useScreen();
  const feed = useProvideFeed();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const refreshFeed = useRefreshFeed();
  const contentContainerStyle = useFeedContentContainerStyle();
  const onScroll = useFeedScrollHandler({ onScroll: trackFeedScrollInteracted });
  const list = useFeedList<GridBand<FeedGridItem>>(gridRef);

  const { searchSessionId } = feed;
  useFocusedSearchSession(searchSessionId);
  const openItem = (tile: FeedTile, feedIndex: number) => {
    trackFeedTileInteracted?.(feedIndex, tile.tileId);
    const params = paramsForNavigationToItemDetailFromFeedTile(
      tile,
      feedIndex,
      screenName,
      searchSessionId,
      searchSessionId,
    );
    if (params) navigateToItemDetail(params);
  };

  function refresh() {
    trackFeedPullToRefreshInteracted?.();
    refreshFeed();
  }

  return (
    <LDFeedItemsGrid
      ref={list}
      feedItems={feed.feedTiles}
      feedModules={feed.modules}
      feedPresentation={feed.feedPresentation}
      feedContentType={feed.feedContentType}
      gridColumns={feed.feedPresentation.columnCount}
      searchId={searchSessionId}
      onClickFeedItem={openItem}
      loading={feed.loading && feed.feedTiles.length === 0}
      feedError={feed.feedError}
      refreshing={feed.refreshing}
      refetch={disablePullToRefresh ? undefined : refresh}
      loadMore={feed.loadMore}
      isEndOfFeedReached={feed.isEndOfFeedReached}
      contentContainerStyle={contentContainerStyle}
      progressViewOffset={contentContainerStyle.paddingTop}
      onScroll={onScroll}
      baseTestID={testId}
      renderError={(error) => (
        <FeedNotice onScroll={onScroll}>
          <FeedErrorState error={error} {...ErrorStateProps} />
        </FeedNotice>
      )}
      renderEmptyState={() => (
        <FeedNotice onScroll={onScroll}>{emptyStateOverrideComponent ?? <EmptyStateWrapper />}</FeedNotice>
      )}
    />
  );
}
