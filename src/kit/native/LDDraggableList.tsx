import type { ReactElement, ReactNode } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

interface LDDraggableListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Height of the row, in points. */
  height: number;
  gap?: number;
  /** Free space at both ends, in points. */
  inset?: number;
  /** Content after the last element, which can't be dragged. */
  after?: ReactNode;
  onReorder: (items: Item[], from: number) => void;
  testID?: string;
}

/** Milliseconds to hold an element before it can be dragged, to tell that from a tap or a scroll. */
const HOLD = 250;

/** A row whose elements are held and dragged to another place. */
export function LDDraggableList<Item>({
  items,
  keyOf,
  renderItem,
  height,
  gap = 8,
  inset = 0,
  after,
  onReorder,
  testID,
}: LDDraggableListProps<Item>) {
  const row = useAnimatedRef<Animated.ScrollView>();
  return (
    <Animated.ScrollView
      horizontal
      ref={row}
      showsHorizontalScrollIndicator={false}
      // Scroll views take all the height that their column has left, unless told not to grow.
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap, paddingHorizontal: inset }}
      testID={testID}
    >
      {items.length > 0 && (
        <Sortable.Grid
          rows={1}
          rowHeight={height}
          columnGap={gap}
          data={[...items]}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => renderItem(item, index)}
          dragActivationDelay={HOLD}
          scrollableRef={row}
          autoScrollDirection="horizontal"
          onDragEnd={({ data, fromIndex, toIndex }) => {
            if (fromIndex !== toIndex) onReorder(data, fromIndex);
          }}
        />
      )}
      {after}
    </Animated.ScrollView>
  );
}
