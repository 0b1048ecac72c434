import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';

const Arrow = createSvgIcon(
  'M8.8 .7a1.6 1.6 0 0 1 2.4 0l8.4 9.6c.6.7.1 1.7-.8 1.7H1.2c-.9 0-1.4-1-.8-1.7z',
  'Arrow',
  '0 0 20 12',
);

const easing = { duration: 150, easing: Easing.out(Easing.ease) };
const swing = { stiffness: 200, damping: 4, mass: 3 };
const BEFORE_START = -100;

/** Points at a place in the bar above, from -90 at its left end to 90. It swings in when it is first seen. */
export function PriceArrow({ position, width }: { position: number; width: number }) {
  const progress = useSharedValue(BEFORE_START);
  useEffect(() => {
    const isNew = progress.get() === BEFORE_START;
    progress.set(isNew ? withSpring(position, swing) : withTiming(position, easing));
  }, [position, progress]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: (progress.get() * width) / 200 }] }));
  return (
    <Animated.View style={place}>
      <Arrow cx={{ width: 20, height: 12 }} />
    </Animated.View>
  );
}
