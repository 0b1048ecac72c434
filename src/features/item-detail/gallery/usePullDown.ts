import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '@/kit/core/theme/useTheme';

/** A finger that has moved so far sideways is swiping through the photos. */
const PHOTO_LIST_GESTURE_SLOP: [number, number] = [-8, 8];
const START = 12;
const FAR_ENOUGH = 120;
/** For how long a flick carries on at its speed, in seconds. */
const FLICK = 0.15;

/** Lets a finger pull the whole screen down and away. */
export function usePullDown(onPulled: () => void, enabled: boolean) {
  const { duration } = useTheme().transitions;
  const way = useSharedValue(0);

  const gesture = Gesture.Pan()
    .enabled(enabled)
    .maxPointers(1)
    .activeOffsetY(START)
    .failOffsetY(-START)
    .failOffsetX(PHOTO_LIST_GESTURE_SLOP)
    .onUpdate(({ translationY }) => way.set(Math.max(translationY, 0)))
    .onEnd(({ translationY, velocityY }) => {
      if (translationY + velocityY * FLICK > FAR_ENOUGH) scheduleOnRN(onPulled);
      else way.set(withTiming(0, { duration: duration.short }));
    });

  return { gesture, pulled: useAnimatedStyle(() => ({ transform: [{ translateY: way.get() }] })) };
}
