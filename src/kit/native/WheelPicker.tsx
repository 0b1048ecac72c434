import { useRef, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface WheelPickerItem<Value> {
  label: string;
  value: Value;
}

interface WheelPickerProps<Value> {
  value?: Value;
  listOfItems?: readonly WheelPickerItem<Value>[];
  title?: string;
  handleChange?: (value: Value) => void;
  /** Lets the first and the last item reach the middle too. */
  padded?: boolean;
  testId?: string;
}

const ITEM_HEIGHT = 65;

/** A column of choices. A tap chooses one and brings it to the middle; scrolling changes nothing. */
export function WheelPicker<Value extends string | number>({
  value,
  listOfItems = [],
  title,
  handleChange,
  padded = false,
  testId,
}: WheelPickerProps<Value>) {
  const styles = useStyles();
  const { hapticFeedback } = useHaptic();
  const list = useRef<FastListRef<WheelPickerItem<Value>>>(null);
  const [height, setHeight] = useState(0);
  if (listOfItems.length === 0) return null;

  const centreOffset = Math.max(0, Math.floor((height - ITEM_HEIGHT) / 2));
  const bringToMiddle = (index: number) =>
    void list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });

  return (
    <Box cx={styles.root} testId={testId}>
      {title ? (
        <Box cx={styles.title}>
          <Text variant="primaryBody1">{title}</Text>
        </Box>
      ) : null}
      <Box
        testId={testId && `${testId}.wheel`}
        cx={styles.wheel}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {/* The first scroll position depends on the height: draw the list once that is known. */}
        {height > 0 && (
          <FastList
            ref={list}
            data={listOfItems}
            extraData={value}
            keyExtractor={(item) => String(item.value)}
            contentContainerStyle={{ paddingVertical: padded ? centreOffset : 0 }}
            onLoad={() => {
              const chosen = listOfItems.findIndex((item) => item.value === value);
              if (chosen >= 0) bringToMiddle(chosen);
            }}
            renderItem={({ item, index }) => {
              const isChosen = item.value === value;
              return (
                <Box cx={styles.row}>
                  <ButtonBase
                    role="radio"
                    aria-checked={isChosen}
                    onClick={() => {
                      bringToMiddle(index);
                      hapticFeedback('medium');
                      handleChange?.(item.value);
                    }}
                    cx={[styles.item, isChosen && styles.chosen]}
                  >
                    <Text
                      variant={isChosen ? 'primaryBody1' : 'primaryBody2'}
                      cx={isChosen && styles.chosenLabel}
                    >
                      {item.label}
                    </Text>
                  </ButtonBase>
                </Box>
              );
            }}
            testId={testId && `${testId}.list`}
          />
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  root: { flex: 1 },
  wheel: { flex: 1 },
  title: { alignItems: 'center', marginVertical: spacing(2) },
  row: { height: ITEM_HEIGHT, alignItems: 'center' },
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: spacing(1),
    borderRadius: shape.borderRadiusMedium,
  },
  chosen: { paddingHorizontal: spacing(3), backgroundColor: palette.common.rorazodOrura },
  chosenLabel: { color: palette.common.alwaysLight },
}));
