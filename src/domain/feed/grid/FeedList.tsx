import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions, View } from 'react-native';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { type GridBand, type GridCell, type GridEntry, packGrid } from './packGrid';

export interface GridInfo {
  col: number;
  colSpan: number;
  columns: number;
}

export interface FeedListHandle {
  scrollToTop: (animated?: boolean) => void;
  isAtTop: () => boolean;
}

interface FeedListProps<T extends GridEntry> {
  data: readonly T[];
  columns: number;
  gutter: number;
  /** What a tile is higher than wide. */
  rowHeightModifier?: number;
  keyExtractor: (item: T, index: number) => string;
  renderItem: (item: T, index: number, info: GridInfo) => ReactNode;
  footer?: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => void;
  onEndReached?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  testId?: string;
  ref?: Ref<FeedListHandle>;
}

/** Tiles in columns. Every size is known before anything is drawn, so that nothing moves when pictures arrive. */
export function FeedList<T extends GridEntry>({
  data,
  columns,
  gutter,
  rowHeightModifier = 0,
  keyExtractor,
  renderItem,
  footer,
  ref,
  ...props
}: FeedListProps<T>) {
  const list = useRef<FastListRef<GridBand<T>>>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
    isAtTop: () => (list.current?.getAbsoluteLastScrollOffset() ?? 0) <= 0,
  }));
  const [measuredWidth, setWidth] = useState<number>();
  const window = useWindowDimensions();
  const width = measuredWidth ?? window.width;
  const tileWidth = (width - gutter * (columns + 1)) / columns;
  const tileHeight = tileWidth + rowHeightModifier;
  const along = (size: number, count: number) => count * size + (count - 1) * gutter;

  const renderCell = (cell: GridCell<T>, isAlone: boolean) => {
    const { item, index, row, rowSpan, col, colSpan } = cell;
    const place = {
      position: 'absolute',
      left: gutter + col * (tileWidth + gutter),
      top: row * (tileHeight + gutter),
      width: along(tileWidth, colSpan),
      height: along(tileHeight, rowSpan),
    } as const;
    return (
      <View key={keyExtractor(item, index)} style={isAlone ? undefined : place}>
        {renderItem(item, index, { col, colSpan, columns })}
      </View>
    );
  };

  return (
    <FastList
      {...props}
      ref={list}
      data={packGrid(data, columns)}
      keyExtractor={({ cells }, index) =>
        cells[0] ? keyExtractor(cells[0].item, cells[0].index) : String(index)
      }
      getItemType={({ cells }) => cells.length}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      ListFooterComponent={footer}
      renderItem={({ item: { cells, rowCount, fullRowHeight } }) => {
        const hasOwnHeight = fullRowHeight === 0;
        const height = fullRowHeight || along(tileHeight, rowCount);
        return (
          <View style={{ height: hasOwnHeight ? undefined : height, marginBottom: gutter }}>
            {cells.map((cell) => renderCell(cell, fullRowHeight !== undefined))}
          </View>
        );
      }}
    />
  );
}
