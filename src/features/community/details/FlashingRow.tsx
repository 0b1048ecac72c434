import { type PropsWithChildren, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/kit/core/theme/useTheme';

const DELAY = 300;
const flashTo = (value: number) => withTiming(value, { duration: 200 });

/** Points out what somebody was led to: it lights up twice. */
export function FlashingRow({ flashes, children }: PropsWithChildren<{ flashes: boolean }>) {
  const { palette } = useTheme();
  const light = useSharedValue(0);
  useEffect(() => {
    if (!flashes) return;
    light.set(withDelay(DELAY, withSequence(flashTo(1), flashTo(0), flashTo(1), flashTo(0))));
    return () => {
      cancelAnimation(light);
      light.set(0);
    };
  }, [flashes, light]);
  const colors = [palette.background.default, palette.common.rorazodOruraHighlight];
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(light.get(), [0, 1], colors),
  }));
  return <Animated.View style={background}>{children}</Animated.View>;
}
