import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useContext, useState } from 'react';
import { RefreshControl } from 'react-native';
import { Divider } from '../Divider';
import { useTheme } from '../theme/useTheme';
import { SeenContext } from '../visibility/SeenContext';
import { ListFooter } from './ListFooter';
import { ListHeightContext } from './ListHeightContext';
import { RefreshButton } from './RefreshButton';
import { RefreshPlaceContext } from './RefreshPlaceContext';
import { useReadingOrder } from './useReadingOrder';

export type FastListRef<T> = FlashListRef<T>;

export interface FastListProps<T>
  extends Omit<
    FlashListProps<T>,
    // Browsers have no masonry: metro.config.js leaves it out of the first download.
    'testID' | 'keyExtractor' | 'refreshing' | 'ListHeaderComponent' | 'masonry' | 'optimizeItemArrangement'
  > {
  /** Kind and id of the item: what a row remembers belongs to it, as rows are recycled. */
  keyExtractor: (item: T, index: number) => string;
  showItemSeparator?: boolean;
  /** Shows at the end that more items follow. */
  hasMoreItems?: boolean;
  refreshing?: boolean;
  ListHeaderComponent?: ReactElement | null;
  testId?: string;
  ref?: Ref<FastListRef<T>>;
}

/**
 * The one list of the app: it draws what is near the screen and recycles its rows. Never give it `data` from
 * `useDeferredValue` or a transition: the list keeps its records while it renders, and a render that React breaks off
 * leaves those of rows that the next one doesn't have.
 */
export function FastList<T>({
  showItemSeparator = false,
  hasMoreItems = false,
  refreshing = false,
  onRefresh,
  onEndReached,
  progressViewOffset,
  onLayout,
  ListHeaderComponent,
  ListFooterComponent,
  testId,
  ...props
}: FastListProps<T>) {
  const { palette } = useTheme();
  const refreshPlace = useContext(RefreshPlaceContext);
  const [seen] = useState(() => new Set<string>());
  const [height, setHeight] = useState(0);
  const keepReadingOrder = useReadingOrder(props.data);
  const rowCount = props.data?.length;
  /** How many rows there were when more were asked for. */
  const [askedAt, setAskedAt] = useState<number>();
  if (askedAt !== undefined && askedAt !== rowCount) setAskedAt(undefined);
  return (
    <SeenContext value={seen}>
      <ListHeightContext value={height}>
        <FlashList
          ItemSeparatorComponent={showItemSeparator ? Separator : undefined}
          onEndReachedThreshold={1}
          {...props}
          onEndReached={
            onEndReached &&
            (() => {
              if (hasMoreItems) setAskedAt(rowCount);
              onEndReached();
            })
          }
          ListHeaderComponent={
            onRefresh && refreshPlace === 'list' ? (
              <>
                <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />
                {ListHeaderComponent}
              </>
            ) : (
              ListHeaderComponent
            )
          }
          ListFooterComponent={
            hasMoreItems ? <ListFooter isLoading={askedAt !== undefined} /> : ListFooterComponent
          }
          refreshControl={
            onRefresh ? (
              <RefreshControl
                refreshing={refreshing}
                onRefresh={onRefresh}
                progressViewOffset={progressViewOffset}
                colors={[palette.primary.main]}
                tintColor={palette.primary.main}
              />
            ) : undefined
          }
          onLayout={(event) => {
            setHeight(event.nativeEvent.layout.height);
            keepReadingOrder(event);
            onLayout?.(event);
          }}
          testID={testId}
        />
      </ListHeightContext>
    </SeenContext>
  );
}

/**
 * Line between rows. It adds nothing to a row's height: the last row has none, and the list takes rows that
 * differ by a point for equally high, so that each would cover the line above it.
 */
const Separator = () => <Divider cx={{ marginTop: -1, zIndex: 1 }} />;
