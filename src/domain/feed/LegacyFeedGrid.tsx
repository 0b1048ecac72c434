import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { paramsForNavigationToItemDetailFromFeedTile } from '@/domain/listing/paramsForNavigationToItemDetailFromFeedTile';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import type { ErrorStateProps } from '@/kit/core/error/ErrorState';
import type { FastListRef } from '@/kit/core/list/FastList';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import type { GridBand } from '@/kit/native/grid/packGrid';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useFocusedSearchSession } from './analytics/useFocusedSearchSession';
import { EmptyStateWrapper } from './EmptyStateWrapper';
import { useProvideFeed } from './FeedContext';
import { FeedErrorState } from './FeedErrorState';
import type { FeedGridItem } from './grid/tileGridItem';
import { LDFeedItemsGrid } from './LDFeedItemsGrid';
import type { FeedTile } from './tiles';
import { useFeedContentContainerStyle } from './useFeedContentContainerStyle';
import { useFeedScrollHandler } from './useFeedScrollHandler';
import { useRefreshFeed } from './useRefreshFeed';

export interface FeedGridHandle {
  scrollToTop: (animated?: boolean) => void;
  isAtTop: () => boolean;
}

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

const ignoreFailure = () => undefined;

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
  const list = useRef<FastListRef<GridBand<FeedGridItem>>>(null);
  useSetScrollAwayScrollViewRef(list);
  useImperativeHandle(gridRef, () => ({
    scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
    isAtTop: () => (list.current?.getAbsoluteLastScrollOffset() ?? 0) <= 0,
  }));

  // Scroll position: when something else is on its way, the feed begins at its top.
  useEffect(() => {
    if (feed.initialLoad) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [feed.initialLoad]);

  const { searchSessionId, loadMore } = feed;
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
      loadMore={() => loadMore().catch(ignoreFailure)}
      hasPageFailed={feed.hasPageFailed}
      isEndOfFeedReached={feed.isEndOfFeedReached}
      contentContainerStyle={contentContainerStyle}
      progressViewOffset={contentContainerStyle.paddingTop}
      onScroll={onScroll}
      baseTestID={testId}
      renderError={(error) => (
        <Box cx={[contentContainerStyle, { flex: 1, justifyContent: 'center' }]}>
          <FeedErrorState error={error} {...ErrorStateProps} />
        </Box>
      )}
      renderEmptyState={() => (
        <Box cx={[contentContainerStyle, { flex: 1, justifyContent: 'center' }]}>
          {emptyStateOverrideComponent ?? <EmptyStateWrapper />}
        </Box>
      )}
    />
  );
}
