import type { ReactElement, Ref } from 'react';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';

export interface LDListProps<T> {
  data: readonly T[];
  /** Rows are recycled: they keep nothing that belongs to their item. */
  renderItem: (item: T, index: number) => ReactElement | null;
  /** Kind and id of the item. */
  keyExtractor: (item: T, index: number) => string;
  /** Scrolls with the rows. */
  ListHeaderComponent?: ReactElement;
  horizontal?: boolean;
  showSeparator?: boolean;
  showsVerticalScrollIndicator?: boolean;
  scrollEnabled?: boolean;
  /** Loads the next page, and rejects if it gets lost: the list then offers to try again. */
  onEndReached?: () => Promise<unknown>;
  hasMoreItems?: boolean;
  loadingMore?: boolean;
  withLoadingMoreIndicator?: boolean;
  /** Called as items come into view and leave it. */
  onVisibilityChange?: (isVisible: boolean, item: T) => void;
  /** Before the first item of a horizontal list. */
  paddingLeft?: number;
  /** For `scrollToEnd`. */
  ref?: Ref<FastListRef<T>>;
  baseTestID?: string;
}

export const LDList = <T,>({
  renderItem,
  showSeparator,
  loadingMore = false,
  withLoadingMoreIndicator = false,
  onVisibilityChange,
  paddingLeft,
  baseTestID,
  ...props
}: LDListProps<T>) => (
  <FastList
    showsHorizontalScrollIndicator={false}
    {...props}
    renderItem={({ item, index }) => renderItem(item, index)}
    showItemSeparator={showSeparator}
    isLoadingMore={loadingMore && withLoadingMoreIndicator}
    contentContainerStyle={{ paddingLeft }}
    onViewableItemsChanged={
      onVisibilityChange &&
      (({ changed }) => {
        for (const { isViewable, item } of changed) onVisibilityChange(isViewable, item);
      })
    }
    testId={baseTestID}
  />
);
