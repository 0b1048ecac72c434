import { type Ref, useEffect } from 'react';
import type { ViewInstance } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  interpolateColor,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { ButtonBase } from './ButtonBase';
import { CheckOutlined } from './icons/CheckOutlined';
import { SkeletonBox } from './Skeleton';
import { Text } from './Text';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export interface SelectablePillProps {
  label: string;
  /** Called by a press. The owner keeps the pill's state, and changes it here. */
  onClick: () => void;
  selected?: boolean;
  loading?: boolean;
  /** Shakes at a press that can't be accepted, say because enough has been chosen. */
  shakeOnClick?: boolean;
  variant?: 'default' | 'filter';
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const EASE_OUT = Easing.out(Easing.ease);
const TIMING = { duration: 150, easing: EASE_OUT };
const SHAKE_STEP = { duration: 50 };
const moveWithSize = LinearTransition.duration(TIMING.duration).easing(EASE_OUT);
const fadeIn = FadeIn.duration(TIMING.duration).easing(EASE_OUT);
const fadeOut = FadeOut.duration(TIMING.duration).easing(EASE_OUT);

/** One of several short options, of which some can be chosen. */
export function SelectablePill({ loading = false, ...props }: SelectablePillProps) {
  const styles = useStyles();
  if (!loading) return <LoadedPill {...props} />;
  return (
    <SkeletonBox cx={[styles.loading, props.cx]} testId={props.testId && `${props.testId}.Loading`}>
      <Text variant="secondaryBody1" noWrap cx={styles.loadingLabel}>
        {props.label}
      </Text>
    </SkeletonBox>
  );
}

function LoadedPill({
  label,
  onClick,
  selected = false,
  shakeOnClick = false,
  variant = 'default',
  cx,
  testId,
  ref,
}: Omit<SelectablePillProps, 'loading'>) {
  const styles = useStyles();
  const { look, label: labelLook, press, shake } = usePillAnimation(selected, variant);

  function handleClick() {
    if (shakeOnClick) shake();
    onClick();
  }

  return (
    <Animated.View layout={moveWithSize} style={[styles.root, cx, look]}>
      <ButtonBase
        ref={ref}
        role="checkbox"
        aria-label={label}
        aria-checked={selected}
        feedback={false}
        hitSlop={5}
        onClick={handleClick}
        onClickIn={() => press(1)}
        onClickOut={() => press(0)}
        cx={[styles.content, selected && styles.selectedContent]}
        testId={testId}
      >
        {selected && (
          <Animated.View entering={fadeIn} exiting={fadeOut} style={styles.check}>
            <CheckOutlined color="primary" fontSize="small" />
          </Animated.View>
        )}
        <Animated.Text layout={moveWithSize} numberOfLines={1} style={[styles.label, labelLook]}>
          {label}
        </Animated.Text>
      </ButtonBase>
    </Animated.View>
  );
}

function usePillAnimation(selected: boolean, variant: 'default' | 'filter') {
  const { palette } = useTheme();
  const { rorazodOrura, rorazodOruraHighlight, limestone, limestoneHover, granite, basalt } = palette.common;
  const pressed = useSharedValue(0);
  const chosen = useSharedValue(0);
  const offset = useSharedValue(0);

  useEffect(() => {
    chosen.set(withTiming(selected ? 1 : 0, TIMING));
  }, [selected, chosen]);

  const fill = selected ? rorazodOruraHighlight : palette.background.default;
  const isFilter = variant === 'filter';
  const pressedFill = isFilter || palette.type === 'dark' ? limestoneHover : limestone;
  const border = selected ? rorazodOrura : isFilter ? basalt : granite;
  const ink = palette.text.primary;

  return {
    look: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(pressed.get(), [0, 1], [fill, pressedFill]),
      borderColor: isFilter
        ? interpolateColor(pressed.get(), [0, 1], [border, basalt])
        : interpolateColor(chosen.get(), [0, 1], [border, rorazodOrura]),
      transform: [{ translateX: offset.get() }],
    })),
    label: useAnimatedStyle(() => ({ color: interpolateColor(chosen.get(), [0, 1], [basalt, ink]) })),
    press: (progress: number) => pressed.set(withTiming(progress, TIMING)),
    shake: () => offset.set(withSequence(...[10, -10, 10, 0].map((x) => withTiming(x, SHAKE_STEP)))),
  };
}

const BORDER = 1;

const useStyles = makeStyles(({ spacing, shape, typography }) => ({
  root: {
    maxWidth: '100%',
    borderRadius: shape.borderRadiusPill,
    borderWidth: BORDER,
    overflow: 'hidden',
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing(1) - BORDER,
    paddingHorizontal: spacing(2) - BORDER,
  },
  selectedContent: { paddingLeft: spacing(1.5) - BORDER },
  check: { flexShrink: 0, marginRight: spacing(0.5) },
  label: { ...typography.secondaryBody1, flexShrink: 1 },
  loading: { maxWidth: '100%', borderRadius: shape.borderRadiusPill, padding: spacing(1, 2) },
  loadingLabel: { opacity: 0 },
}));
