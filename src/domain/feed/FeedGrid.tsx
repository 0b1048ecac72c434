import type { ComponentType, ReactElement, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { FastList } from '@/kit/core/list/FastList';
import { Spinner } from '@/kit/core/Spinner';
import { useOnFocus } from '@/navigation/useOnFocus';
import { FeedEventNames } from './analytics/feedEvents';
import { useFeedInteractedAnalytics } from './analytics/useFeedInteractedAnalytics';
import { useFeedPositionTracking } from './analytics/useFeedPositionTracking';
import { useFocusedSearchSession } from './analytics/useFocusedSearchSession';
import { useFeedTileClickedAnalytics } from './analytics/useTileClickedAnalytics';
import { EmptyStateWrapper } from './EmptyStateWrapper';
import { FeedBanner } from './FeedBanner';
import { useProvideFeed } from './FeedContext';
import { FeedErrorState } from './FeedErrorState';
import { FeedNotice } from './FeedNotice';
import { FeedTileWrapper } from './FeedTileWrapper';
import { EmptyStateCell } from './grid/EmptyStateCell';
import type { FeedTile } from './tiles';
import { useFeedContentContainerStyle } from './useFeedContentContainerStyle';
import { type FeedGridHandle, useFeedList } from './useFeedList';
import { useFeedScrollHandler } from './useFeedScrollHandler';
import { useRefreshFeed } from './useRefreshFeed';

export interface FeedGridCellProps {
  tile: FeedTile;
  feedIndex: number;
  /** Reports the press on a cell, which itself opens what it shows. */
  onClick: () => void;
}

/** Draws the tiles of a feed, by their kind. */
export type FeedGridCells = Partial<Record<ModularFeedTileType, ComponentType<FeedGridCellProps>>>;

/** Cells for tiles that a feed of any kind may hold. */
const commonCells: FeedGridCells = {
  [ModularFeedTileType.Banner]: ({ tile, feedIndex }) =>
    'title' in tile && <FeedBanner title={tile.title} index={feedIndex} />,
  [ModularFeedTileType.EmptyState]: EmptyStateCell,
};

const fillsRow = ({ tileType }: FeedTile) =>
  tileType === ModularFeedTileType.Banner || tileType === ModularFeedTileType.EmptyState;

interface FeedGridProps {
  /** Cells by the kind of tile. Kinds without one take no room. */
  cells: FeedGridCells;
  /** Keys for tiles that share their id. */
  identify?: (tile: FeedTile) => string;
  /** Loading state, in place of the first tiles. */
  loadingState?: ReactElement;
  emptyState?: ReactElement;
  /** Called each time that half of a tile has been in sight for a moment. */
  onTileSeen?: (tile: FeedTile, feedIndex: number) => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Called each time that people come to the end of the tiles. */
  onEndReached?: () => void;
  gridRef?: Ref<FeedGridHandle>;
  testId?: string;
}

const seenForAMoment = { minimumViewTime: 100, itemVisiblePercentThreshold: 50 };

/**
 * The surrounding feed of a vertical, whose tiles are as high as their content. Feeds of things for sale have
 * `LegacyFeedGrid`, with squares of one size.
 */
export function FeedGrid({
  cells: ownCells,
  identify = ({ tileId }) => tileId,
  loadingState = <Spinner size={36} />,
  emptyState = <EmptyStateWrapper />,
  onTileSeen,
  onScroll,
  onEndReached,
  gridRef,
  testId = 'FeedGrid',
}: FeedGridProps) {
  const feed = useProvideFeed();
  const { searchSessionId, feedError, isEndOfFeedReached } = feed;
  const { columnCount } = feed.feedPresentation;
  const contentContainerStyle = useFeedContentContainerStyle();
  const refreshFeed = useRefreshFeed();
  const list = useFeedList<FeedTile>(gridRef);

  const { trackTileClick } = useFeedTileClickedAnalytics();
  const interactions = useFeedInteractedAnalytics({
    eventName: feed.query ? FeedEventNames.SearchInteracted : FeedEventNames.BrowseInteracted,
    searchSessionId,
    feedParams: feed.searchParams,
  });
  const position = useFeedPositionTracking({ searchId: searchSessionId, feedType: feed.feedContentType });
  useOnFocus(undefined, position.onBlurFeedPositionHandler);
  useFocusedSearchSession(searchSessionId);

  const scroll = useFeedScrollHandler({
    onScroll: (event) => {
      position.onScrollFeedPositionHandler(event.nativeEvent);
      interactions.trackFeedScrollInteracted(event);
      onScroll?.(event);
    },
  });

  const cells = { ...commonCells, ...ownCells };
  const tiles = feed.feedTiles.filter(({ tileType }) => tileType in cells);
  if (tiles.length === 0) {
    if (feed.loading) return <Box cx={contentContainerStyle}>{loadingState}</Box>;
    if (feedError || isEndOfFeedReached) {
      return (
        <FeedNotice onScroll={scroll}>
          {feedError ? <FeedErrorState error={feedError} /> : emptyState}
        </FeedNotice>
      );
    }
    // Nothing of what has come so far can be drawn, but more follows: the empty list asks for it.
  }
  return (
    <FastList
      ref={list}
      data={tiles}
      numColumns={columnCount}
      keyExtractor={(tile) => `${tile.tileType}:${identify(tile)}`}
      getItemType={({ tileType }) => tileType}
      overrideItemLayout={(layout, tile, _index, columns) => {
        if (fillsRow(tile)) layout.span = columns;
      }}
      renderItem={({ item, index }) => {
        const Cell = cells[item.tileType];
        const report = () => {
          interactions.trackFeedTileInteracted(index, item.tileId);
          trackTileClick(item, index, fillsRow(item) ? columnCount : 1);
        };
        return Cell ? (
          <FeedTileWrapper entityId={identify(item)} feedIndex={index}>
            <Cell tile={item} feedIndex={index} onClick={report} />
          </FeedTileWrapper>
        ) : null;
      }}
      contentContainerStyle={contentContainerStyle}
      progressViewOffset={contentContainerStyle.paddingTop}
      onScroll={scroll}
      onEndReached={() => {
        onEndReached?.();
        return feed.loadMore();
      }}
      onEndReachedThreshold={0.5}
      hasMoreItems={!isEndOfFeedReached}
      refreshing={feed.refreshing}
      onRefresh={() => {
        interactions.trackFeedPullToRefreshInteracted();
        refreshFeed();
      }}
      viewabilityConfig={seenForAMoment}
      onViewableItemsChanged={({ changed }) => {
        for (const { item, index, isViewable } of changed) {
          if (index === null) continue;
          const row = { cells: [{ index }] };
          position.onVisibilityChangeFeedPositionHandler(isViewable, row, index);
          // Visible rows: a list that has become shorter also tells of tiles that it no longer has.
          if (isViewable && item) onTileSeen?.(item, index);
        }
      }}
      testId={testId}
    />
  );
}
