import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { FastList, type FastListProps, type FastListRef } from '@/kit/core/list/FastList';
import { Band } from './grid/Band';
import { createGridPacker, type GridBand, type GridCell, type GridEntry } from './grid/packGrid';

/** Space around and between the tiles of a grid. */
export const GRID_GUTTER = 4;

/** Points above and below the screen within which rows are drawn already, together. */
const DRAW_DISTANCE = 150;
const LOW_DRAW_DISTANCE = 100;

/** Thresholds from here on are points, smaller ones lengths of the visible list. */
const LEAST_POINTS = 10;

export interface GridInfo {
  /** The cell's first column. */
  col: number;
  colSpan: number;
  columns: number;
}

type ListProps<T> = Pick<
  FastListProps<GridBand<T>>,
  'onScroll' | 'contentContainerStyle' | 'progressViewOffset' | 'ListFooterComponent'
>;

export interface LDGridProps<T extends GridEntry> extends ListProps<T> {
  data: readonly T[];
  /** Kind and id of the entry. */
  keyExtractor: (item: T, index: number) => string;
  /** Fills a cell. Cells are recycled: they keep nothing that belongs to their entry. */
  renderItem: (item: T, index: number, gridInfo: GridInfo) => ReactNode;
  columns?: number;
  /** Height of a tile's texts below its square, such as a price. It grows with the phone's text size. */
  rowHeightModifier?: number;
  marginLeft?: number;
  marginRight?: number;
  /** Space between tiles; half of it also lies outside of them. */
  gutter?: number;
  /** Loads the next page, and rejects if it gets lost: the grid then offers to try again. */
  onEndReached?: () => Promise<unknown>;
  hasMoreItems?: boolean;
  onEndReachedThreshold?: number;
  loadingMore?: boolean;
  withLoadingMoreIndicator?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Called as rows come into view and leave it; in a grid that doesn't scroll, once they are there. */
  onVisibilityChange?: (isVisible: boolean, row: GridBand<T>, rowNumber: number) => void;
  /** Draws fewer rows ahead. */
  useLowPerformanceSettings?: boolean;
  /** False where the grid is part of a screen that scrolls: all its rows are drawn. */
  scrollEnabled?: boolean;
  /** Width until the grid is measured, for one that is narrower than the screen. */
  defaultLayout?: { width: number };
  baseTestID?: string;
  ref?: Ref<FastListRef<GridBand<T>>>;
}

/** Tiles in columns, of which some may span several rows or columns. */
export function LDGrid<T extends GridEntry>({
  data,
  keyExtractor,
  renderItem,
  columns = 3,
  rowHeightModifier = 0,
  marginLeft = 0,
  marginRight = 0,
  gutter = 0,
  onEndReached,
  onEndReachedThreshold = 1,
  hasMoreItems,
  loadingMore = false,
  withLoadingMoreIndicator = false,
  refreshing,
  onRefresh,
  onVisibilityChange,
  useLowPerformanceSettings = false,
  scrollEnabled = true,
  defaultLayout,
  contentContainerStyle,
  baseTestID,
  ...props
}: LDGridProps<T>) {
  const screen = useWindowDimensions();
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const width = (measuredWidth ?? defaultLayout?.width ?? screen.width) - marginLeft - marginRight;
  const rowHeight = width / columns + rowHeightModifier * Math.max(1, screen.fontScale);
  const [pack] = useState(() => createGridPacker<T>());
  const bands = pack(data, columns);
  const margins = { paddingLeft: marginLeft, paddingRight: marginRight };

  const keyOf = ({ cells: [first] }: GridBand<T>) => (first ? keyExtractor(first.item, first.index) : '');
  const renderCell = ({ item, index, col, colSpan }: GridCell<T>) =>
    renderItem(item, index, { col, colSpan, columns });
  const renderBand = (band: GridBand<T>) => (
    <Band band={band} columns={columns} rowHeight={rowHeight} gutter={gutter} renderCell={renderCell} />
  );

  if (!scrollEnabled) {
    return (
      <Box
        testId={baseTestID}
        cx={margins}
        onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      >
        {bands.map((band, rowNumber) => (
          <Box
            key={keyOf(band)}
            onLayout={onVisibilityChange && (() => onVisibilityChange(true, band, rowNumber))}
          >
            {renderBand(band)}
          </Box>
        ))}
      </Box>
    );
  }
  return (
    <FastList
      {...props}
      data={bands}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderBand(item)}
      getItemType={shapeOf}
      contentContainerStyle={StyleSheet.compose(margins, contentContainerStyle)}
      onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      onEndReached={onEndReached}
      onEndReachedThreshold={
        onEndReachedThreshold < LEAST_POINTS ? onEndReachedThreshold : onEndReachedThreshold / screen.height
      }
      hasMoreItems={hasMoreItems}
      isLoadingMore={loadingMore && withLoadingMoreIndicator}
      refreshing={refreshing}
      onRefresh={onRefresh}
      overrideProps={FIRST_ROWS}
      maxItemsInRecyclePool={SPARE_ROWS}
      drawDistance={useLowPerformanceSettings ? LOW_DRAW_DISTANCE : DRAW_DISTANCE}
      onViewableItemsChanged={
        onVisibilityChange &&
        (({ changed }) => {
          // A list that has become shorter also tells of rows that it no longer has.
          for (const row of changed) {
            onVisibilityChange(row.isViewable, row.item ?? NO_ROW, row.index ?? 0);
          }
        })
      }
      testId={baseTestID}
    />
  );
}

/** As many rows as a screen shows are drawn at once; the list would begin with two. */
const FIRST_ROWS = { initialDrawBatchSize: 8 };

/** Rows kept for the next of their shape. Ads and modules come in many shapes, and all would stay in the page. */
const SPARE_ROWS = 2;

const NO_ROW: GridBand<never> = { cells: [], rowCount: 0 };

/** Key of a band's shape: bands of one shape recycle each other's views. */
const shapeOf = <T extends GridEntry>({ cells, rowCount }: GridBand<T>) =>
  [rowCount, ...cells.map(({ colSpan, item }) => `${colSpan}/${item.fullRowHeight}`)].join();
