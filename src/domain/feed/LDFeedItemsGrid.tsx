import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FeedContentType } from '@/config/FeedContentType';
import { isLowEndDeviceCached } from '@/config/isLowEndDeviceCached';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { GRID_GUTTER, LDGrid, type LDGridProps } from '@/kit/native/LDGrid';
import { useOnFocus } from '@/navigation/useOnFocus';
import { splash } from '@/platform/screen/splash';
import { useFeedItemGridImpressionTracking } from './analytics/useFeedItemGridImpressionTracking';
import { useFeedPositionTracking } from './analytics/useFeedPositionTracking';
import { useTileClickedAnalytics } from './analytics/useTileClickedAnalytics';
import type { FeedPresentation } from './FeedContext';
import { canDraw, FeedCell } from './grid/FeedCell';
import { convertFeedItemsToGridItems } from './grid/gridItems';
import { placeholders } from './grid/placeholders';
import { resolveTileHeight } from './grid/sizes';
import type { FeedGridItem } from './grid/tileGridItem';
import type { PresentationModifiers } from './LDFeedItem';
import type { FeedModule, FeedTile } from './tiles';

/** After so many pages of a search people may be asked whether to go on; so far none are. */
export const NUM_PAGES_TO_FETCH_IN_SEARCH_BEFORE_PROMPT = 4;

type GridProps = Pick<
  LDGridProps<FeedGridItem>,
  'contentContainerStyle' | 'progressViewOffset' | 'refreshing' | 'onScroll' | 'ref'
>;

export interface LDFeedItemsGridProps extends GridProps {
  feedItems: readonly FeedTile[];
  feedModules?: readonly FeedModule[];
  feedPresentation?: FeedPresentation;
  feedContentType?: FeedContentType;
  gridColumns: number;
  /** The search session that found the tiles, for analytics. */
  searchId?: string;
  onClickFeedItem: (tile: FeedTile, feedIndex: number) => void;
  loading: boolean;
  feedError?: Error;
  /** Loads the feed again; without it the grid can't be refreshed. */
  refetch?: () => void;
  /** Loads the next page, and rejects if it gets lost: the grid then offers to try again. */
  loadMore: () => Promise<unknown>;
  isEndOfFeedReached: boolean;
  shouldHidePrice?: boolean;
  presentationModifiers?: PresentationModifiers;
  baseTestID?: string;
  renderError: (error: Error) => ReactNode;
  renderEmptyState: () => ReactNode;
}

const NO_ITEMS: readonly FeedGridItem[] = [];

/** A feed in columns of tiles, page after page. */
export function LDFeedItemsGrid({
  feedItems,
  feedModules,
  feedPresentation,
  feedContentType,
  gridColumns,
  searchId,
  onClickFeedItem,
  loading,
  feedError,
  refetch,
  loadMore,
  isEndOfFeedReached,
  shouldHidePrice,
  presentationModifiers,
  baseTestID,
  renderError,
  renderEmptyState,
  onScroll,
  ...props
}: LDFeedItemsGridProps) {
  // Rows of ads are as high as the window is wide, which changes when a browser's window does.
  const { width } = useWindowDimensions();
  const { trackTileClick } = useTileClickedAnalytics();
  const { onVisibilityChangeModuleImpressionHandler } = useFeedItemGridImpressionTracking();
  const position = useFeedPositionTracking({ searchId, feedType: feedContentType });
  useOnFocus(undefined, position.onBlurFeedPositionHandler);

  const openItem = useStableCallback(onClickFeedItem);
  const onClick = useStableCallback((tile: FeedTile, feedIndex: number, columnSpan?: number) => {
    trackTileClick({ tile, feedIndex, columnSpan, feedModules, searchId });
    openItem(tile, feedIndex);
  });

  const shouldShowDetails = feedPresentation?.showDetailsOnTiles;
  const tiles = feedItems.filter(canDraw);
  const isEmpty = tiles.length === 0;
  // Placeholders below listings that the page itself shows would only delay the tiles.
  const [isCovered, setIsCovered] = useState(splash.showsListings);
  if (isCovered && !(isEmpty && loading)) setIsCovered(false);
  if (isEmpty && !loading) {
    if (feedError) return renderError(feedError);
    if (isEndOfFeedReached) return renderEmptyState();
    // Nothing of what has come so far can be drawn, but more follows: the empty grid asks for it.
  }

  const listingProps = {
    onClick,
    shouldShowDetails,
    shouldHidePrice,
    presentationModifiers,
    priceBadgeEnabled: feedPresentation?.priceBadgeEnabled,
    baseTestID: baseTestID && `${baseTestID}.feed-item`,
  };
  const waiting = loading && !isCovered ? placeholders : NO_ITEMS;
  const entries = isEmpty
    ? waiting
    : convertFeedItemsToGridItems({
        tiles,
        modules: feedModules,
        columns: gridColumns,
        width: width - GRID_GUTTER,
        shouldShowDetails,
        feedType: feedContentType,
        includeModuleSeeMoreFooter: true,
        isEndOfFeedReached,
      }).filter(({ item }) => canDraw(item));

  return (
    <LDGrid
      {...props}
      data={entries}
      columns={gridColumns}
      keyExtractor={({ item }, index) => `${item.tileType}:${item.tileId || index}`}
      renderItem={({ item }, index, gridInfo) => (
        <FeedCell
          item={item}
          feedIndex={index}
          gridInfo={gridInfo}
          listingProps={listingProps}
          onClickFeedItem={openItem}
        />
      )}
      rowHeightModifier={resolveTileHeight({ shouldShowDetails, shouldHidePrice, ...presentationModifiers })}
      marginLeft={GRID_GUTTER / 2}
      marginRight={GRID_GUTTER / 2}
      gutter={GRID_GUTTER}
      onEndReached={loadMore}
      hasMoreItems={!loading && !isEndOfFeedReached}
      onRefresh={refetch}
      onScroll={(event) => {
        position.onScrollFeedPositionHandler(event.nativeEvent);
        onScroll?.(event);
      }}
      onVisibilityChange={(isVisible, row, rowNumber) => {
        onVisibilityChangeModuleImpressionHandler(isVisible, row);
        position.onVisibilityChangeFeedPositionHandler(isVisible, row, rowNumber);
      }}
      useLowPerformanceSettings={isLowEndDeviceCached}
      baseTestID={baseTestID}
    />
  );
}
