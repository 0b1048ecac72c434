import { cloneElement, createContext, type ReactElement, use, useState } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ButtonBase } from '../ButtonBase';
import { useHaptic } from '../hooks/useHaptic';
import { CheckOutlined } from '../icons/CheckOutlined';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { RadioGroupContext } from './RadioGroupContext';

/** Where a segment stands in its bar: only the outer ends are rounded. */
export const SegmentContext = createContext({ isFirst: true, isLast: true });

/** The label: a text, or an element that is told whether it is chosen, with a name for screen readers. */
type Label =
  | { children: string; 'aria-label'?: string }
  | { children: ReactElement<{ selected?: boolean }>; 'aria-label': string };

export type ToggleButtonProps = Label & {
  value: string;
  showCheckMark?: boolean;
  cx?: Cx;
  testId?: string;
};

/** One segment of a `ToggleButtonGroup`. */
export function ToggleButton({
  value,
  showCheckMark = false,
  cx,
  testId,
  children,
  'aria-label': name,
}: ToggleButtonProps) {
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
      aria-label={typeof children === 'string' ? children : name}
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
          <Animated.View entering={fadeIn} exiting={fadeOut} testID={testId && `${testId}.check`}>
            <CheckOutlined fontSize="small" />
          </Animated.View>
        )}
        {typeof children === 'string' ? (
          <Text variant={selected ? 'primaryBody1' : 'primaryBody2'} noWrap cx={styles.label}>
            {children}
          </Text>
        ) : (
          cloneElement(children, { selected })
        )}
      </Animated.View>
    </ButtonBase>
  );
}

const DURATION = 150;
const fadeIn = FadeIn.duration(DURATION);
const fadeOut = FadeOut.duration(DURATION);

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
    transitionDuration: DURATION,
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
