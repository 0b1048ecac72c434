import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Box, type BoxProps } from '@/kit/core/Box';
import { Sparkles } from '@/kit/core/icons/Sparkles';

const GLOW = { duration: 900 };

/** Sparkles that twinkle, or stand still for people who want less motion. */
export function AnimatedSparkles({ cx }: Pick<BoxProps, 'cx'>) {
  const isStill = useReducedMotion();
  const glow = useSharedValue(1);
  const style = useAnimatedStyle(() => ({
    opacity: glow.get(),
    transform: [{ scale: 0.6 + 0.4 * glow.get() }],
  }));
  useEffect(() => {
    glow.set(isStill ? 1 : withRepeat(withTiming(0.3, GLOW), -1, true));
  }, [glow, isStill]);
  return (
    <Box aria-hidden cx={cx}>
      <Animated.View style={style}>
        <Sparkles cx={{ width: 12, height: 12 }} />
      </Animated.View>
    </Box>
  );
}
