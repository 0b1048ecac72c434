import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useContext, useState } from 'react';
import { RefreshControl } from 'react-native';
import { Divider } from '../Divider';
import { useTheme } from '../theme/useTheme';
import { SeenContext } from '../visibility/SeenContext';
import { ListFooter } from './ListFooter';
import { ListHeightContext } from './ListHeightContext';
import { LostPage } from './LostPage';
import { RefreshButton } from './RefreshButton';
import { RefreshPlaceContext } from './RefreshPlaceContext';
import { useNextPage } from './useNextPage';
import { useReadingOrder } from './useReadingOrder';

export type FastListRef<T> = FlashListRef<T>;

export interface FastListProps<T>
  extends Omit<
    FlashListProps<T>,
    // Browsers have no masonry: metro.config.js leaves it out of the first download.
    | 'testID'
    | 'keyExtractor'
    | 'refreshing'
    | 'ListHeaderComponent'
    | 'onEndReached'
    | 'masonry'
    | 'optimizeItemArrangement'
  > {
  /** Kind and id of the item: what a row remembers belongs to it, as rows are recycled. */
  keyExtractor: (item: T, index: number) => string;
  showItemSeparator?: boolean;
  /**
   * Loads the next page, and rejects if it gets lost: the list then says so where it ends, and offers to try again.
   * Until the promise has settled the page counts as on its way.
   */
  onEndReached?: () => Promise<unknown>;
  /** More items follow: there is room for the spinner of the next page. */
  hasMoreItems?: boolean;
  /** The next page is on its way, for lists that don't know whether there is one. */
  isLoadingMore?: boolean;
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
  isLoadingMore = false,
  refreshing = false,
  onRefresh,
  onEndReached,
  onScroll,
  ListEmptyComponent,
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
  const { data, keyExtractor } = props;
  const last = data?.at(-1);
  const end = data && last ? keyExtractor(last, data.length - 1) : '';
  const nextPage = useNextPage({
    load: onEndReached,
    end,
    hasMore: hasMoreItems,
    refreshing,
    isEmpty: data?.length === 0,
  });
  return (
    <SeenContext value={seen}>
      <ListHeightContext value={height}>
        <FlashList
          ItemSeparatorComponent={showItemSeparator ? Separator : undefined}
          onEndReachedThreshold={1}
          {...props}
          onEndReached={onEndReached && nextPage.onEndReached}
          onScroll={(event) => {
            nextPage.onScrolled();
            onScroll?.(event);
          }}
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
          // Without rows, but with more to come, the list isn't known to be empty.
          ListEmptyComponent={hasMoreItems ? undefined : ListEmptyComponent}
          ListFooterComponent={
            nextPage.isLost ? (
              <LostPage onRetry={nextPage.retry} />
            ) : hasMoreItems || isLoadingMore ? (
              <ListFooter isLoading={nextPage.isLoading || isLoadingMore} />
            ) : (
              ListFooterComponent
            )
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
