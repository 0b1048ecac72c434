import type { ReactNode, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Spinner } from '@/kit/core/Spinner';
import type { FeedPresentation } from './FeedContext';
import { FeedList, type FeedListHandle } from './grid/FeedList';
import { LDFeedItem } from './LDFeedItem';
import type { FeedTile } from './tiles';

export const DEFAULT_FEED_GRID_GUTTER = 4;

export interface LDFeedItemsGridProps {
  feedItems: FeedTile[];
  feedError?: Error;
  feedPresentation?: FeedPresentation;
  gridColumns: number;
  searchId?: string;
  onClickFeedItem: (tile: FeedTile, feedIndex: number) => void;
  loading: boolean;
  refreshing?: boolean;
  refetch?: () => void;
  loadMore: () => void;
  isEndOfFeedReached: boolean;
  baseTestID?: string;
  renderError: (error: Error) => ReactNode;
  renderEmptyState: () => ReactNode;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ref?: Ref<FeedListHandle>;
}

/** A feed in columns of tiles. */
export function LDFeedItemsGrid({
  feedItems,
  feedError,
  gridColumns,
  onClickFeedItem,
  loading,
  refreshing,
  refetch,
  loadMore,
  isEndOfFeedReached,
  baseTestID,
  renderError,
  renderEmptyState,
  onScroll,
  ref,
}: LDFeedItemsGridProps) {
  if (feedItems.length === 0) {
    if (loading) return <Spinner />;
    return feedError ? renderError(feedError) : isEndOfFeedReached && renderEmptyState();
  }
  return (
    <FeedList
      ref={ref}
      testId={baseTestID}
      data={feedItems.map((tile) => ({ tile, rowSpan: 1 }))}
      columns={gridColumns}
      gutter={DEFAULT_FEED_GRID_GUTTER}
      keyExtractor={({ tile }) => `${tile.tileType}:${tile.tileId}`}
      renderItem={({ tile }, index) => <LDFeedItem tile={tile} feedIndex={index} onClick={onClickFeedItem} />}
      refreshing={refreshing}
      onRefresh={refetch}
      onEndReached={loadMore}
      onScroll={onScroll}
    />
  );
}
