import { createContext, use, useState } from 'react';
import Animated from 'react-native-reanimated';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { useHaptic } from '../hooks/useHaptic';
import { CheckOutlined } from '../icons/CheckOutlined';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { RadioGroupContext } from './RadioGroupContext';

/** Where a segment stands in its bar: only the outer ends are rounded. */
export const SegmentContext = createContext({ isFirst: true, isLast: true });

export interface ToggleButtonProps {
  value: string;
  showCheckMark?: boolean;
  cx?: Cx;
  testId?: string;
  /** The label. */
  children: string;
}

/** One segment of a `ToggleButtonGroup`. */
export function ToggleButton({ value, showCheckMark = false, cx, testId, children }: ToggleButtonProps) {
  const styles = useStyles();
  const { hapticFeedback } = useHaptic();
  const { isFirst, isLast } = use(SegmentContext);
  const group = use(RadioGroupContext);
  const [isPressed, setIsPressed] = useState(false);
  const selected = group?.value === value;
  return (
    <ButtonBase
      role="radio"
      aria-checked={selected}
      aria-label={children}
      feedback={false}
      cx={[styles.root, !isFirst && styles.joined, selected && styles.above, cx]}
      onClickIn={() => {
        hapticFeedback('light');
        setIsPressed(true);
      }}
      onClickOut={() => setIsPressed(false)}
      onClick={() => {
        hapticFeedback(selected ? 'warning' : 'medium');
        group?.choose(value);
      }}
      testId={testId}
    >
      <Animated.View
        style={[
          styles.segment,
          isFirst && styles.first,
          isLast && styles.last,
          selected && styles.selected,
          isPressed && styles.pressed,
        ]}
      >
        {showCheckMark && selected && (
          <Box testId={testId && `${testId}.check`}>
            <CheckOutlined fontSize="small" />
          </Box>
        )}
        <Text variant={selected ? 'primaryBody1' : 'primaryBody2'} noWrap cx={styles.label}>
          {children}
        </Text>
      </Animated.View>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, touchTarget }) => ({
  root: { flexGrow: 1, flexShrink: 1, minHeight: touchTarget },
  /** Neighbours share a line, which takes the colour of the selected one. */
  joined: { marginLeft: -1 },
  above: { zIndex: 1 },
  segment: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    paddingHorizontal: spacing(1),
    borderWidth: 1,
    borderColor: palette.common.granite,
    backgroundColor: palette.background.default,
    transitionProperty: ['backgroundColor', 'borderColor'],
    transitionDuration: 150,
    transitionTimingFunction: 'ease-out',
  },
  first: {
    borderTopLeftRadius: shape.borderRadiusMedium,
    borderBottomLeftRadius: shape.borderRadiusMedium,
  },
  last: {
    borderTopRightRadius: shape.borderRadiusMedium,
    borderBottomRightRadius: shape.borderRadiusMedium,
  },
  selected: {
    borderColor: palette.primary.main,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  pressed: { backgroundColor: palette.common[palette.type === 'dark' ? 'limestoneHover' : 'limestone'] },
  label: { flexShrink: 1 },
}));
