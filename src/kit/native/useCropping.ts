import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { coverWindow, keepCovered } from './cropping';
import type { Placement, Size } from './zoomAt';

const AT_REST: Placement = { scale: 1, x: 0, y: 0 };
const STEP = 1.25;

/** Moves and enlarges a picture behind a window that it always covers. */
export function useCropping(picture: Size, window: Size, initial: Placement = AT_REST) {
  const covering = coverWindow(picture, window);
  const placement = useSharedValue(initial);
  const start = useSharedValue(initial);

  const pan = Gesture.Pan()
    .maxPointers(1)
    .onStart(() => start.set(placement.get()))
    .onUpdate(({ translationX, translationY }) => {
      const { scale, x, y } = start.get();
      placement.set(keepCovered({ scale, x: x + translationX, y: y + translationY }, covering, window));
    });
  const pinch = Gesture.Pinch()
    .onStart(() => start.set(placement.get()))
    .onUpdate((event) => {
      const { scale, x, y } = start.get();
      const next = scale * event.scale;
      placement.set(keepCovered({ scale: next, x: x * event.scale, y: y * event.scale }, covering, window));
    });

  const zoom = (factor: number) => {
    const { scale, x, y } = placement.get();
    placement.set(keepCovered({ scale: scale * factor, x: x * factor, y: y * factor }, covering, window));
  };

  return {
    covering,
    gesture: Gesture.Simultaneous(pan, pinch),
    getPlacement: () => placement.get(),
    reset: () => placement.set(AT_REST),
    /** Zooming by buttons, for people who can't pinch. */
    zoomIn: () => zoom(STEP),
    zoomOut: () => zoom(1 / STEP),
    transform: useAnimatedStyle(() => {
      const { scale, x, y } = placement.get();
      return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
    }),
  };
}
