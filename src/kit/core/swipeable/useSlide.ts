import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '../theme/useTheme';
import { preventClick } from './preventClick';

/** How far a finger moves sideways before it means a swipe, not a press or a scroll. */
const START = 10;
/** For how long a flick carries on at its speed, in seconds. */
const FLICK = 0.05;

/** The way of a row between closed and open; `onOpen` gets a function that closes it again. */
export function useSlide(onOpen: (close: () => void) => void, enabled: boolean) {
  const { duration } = useTheme().transitions;
  const [isOpen, setIsOpen] = useState(false);
  const width = useSharedValue(0);
  /** 0 is closed, 1 shows all of the actions. */
  const share = useSharedValue(0);
  const startShare = useSharedValue(0);

  const settle = (open: boolean) => {
    if (open && !isOpen) onOpen(() => settle(false));
    setIsOpen(open);
    share.set(withTiming(open ? 1 : 0, { duration: duration.short }));
  };

  const pan = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetX(isOpen ? [-START, START] : -START)
    .failOffsetY([-START, START])
    .onStart(() => {
      startShare.set(share.get());
      scheduleOnRN(preventClick);
    })
    .onUpdate(({ translationX }) => {
      const next = startShare.get() - translationX / Math.max(width.get(), 1);
      share.set(Math.min(Math.max(next, 0), 1));
    })
    .onEnd(({ velocityX }) => {
      const end = share.get() - (velocityX * FLICK) / Math.max(width.get(), 1);
      scheduleOnRN(settle, end > 0.5);
    });
  // Swipes to the right uncover nothing on a closed row: they are left to the screen below.
  if (!isOpen) pan.failOffsetX(START);

  const tap = Gesture.Tap()
    .enabled(isOpen)
    .onEnd(() => scheduleOnRN(settle, false));

  return {
    isOpen,
    settle,
    gesture: Gesture.Race(pan, tap),
    slide: useAnimatedStyle(() => ({ transform: [{ translateX: -share.get() * width.get() }] })),
    /** Where a point isn't whole pixels, the actions would shine through at the edges of a closed row. */
    uncovered: useAnimatedStyle(() => ({ opacity: share.get() > 0 ? 1 : 0 })),
    setWidth: (next: number) => width.set(next),
  };
}
