import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type Placement, type Size, zoomAt } from './zoomAt';

const DOUBLE_TAP_SCALE = 2.5;

const AT_REST: Placement = { scale: 1, x: 0, y: 0 };

interface PanAndZoomOptions {
  /** False resets the zoom, for a picture that is out of sight. */
  isShown?: boolean;
  onZoomChange?: (isZoomed: boolean) => void;
}

/** Lets fingers enlarge what stands in a box, and move it about there. */
export function usePanAndZoom({ isShown = true, onZoomChange }: PanAndZoomOptions = {}) {
  const { duration } = useTheme().transitions;
  const [isZoomed, setIsZoomed] = useState(false);
  const size = useSharedValue<Size>({ width: 0, height: 0 });
  const view = useSharedValue(AT_REST);
  const start = useSharedValue(AT_REST);

  const settle = (scale: number) => {
    setIsZoomed(scale > 1);
    onZoomChange?.(scale > 1);
  };
  const shrink = useEffectEvent(() => {
    if (!isZoomed) return;
    view.set(AT_REST);
    settle(1);
  });
  useEffect(() => {
    if (!isShown) shrink();
  }, [isShown]);
  // A picture can be taken away while it is enlarged: what lies around it moves again.
  const leave = useEffectEvent(() => {
    if (isZoomed) onZoomChange?.(false);
  });
  useEffect(() => () => leave(), []);

  const pinch = Gesture.Pinch()
    .onStart(() => start.set(view.get()))
    .onUpdate(({ scale, focalX, focalY }) =>
      view.set(zoomAt(start.get(), start.get().scale * scale, { x: focalX, y: focalY }, size.get())),
    )
    .onEnd(() => scheduleOnRN(settle, view.get().scale));

  const pan = Gesture.Pan()
    // Panning is off without zoom: the swipe belongs to what lies around the picture.
    .enabled(isZoomed)
    .maxPointers(1)
    .onStart(() => start.set(view.get()))
    .onUpdate(({ translationX, translationY }) => {
      const { scale, x, y } = start.get();
      const moved = { scale, x: x + translationX, y: y + translationY };
      view.set(zoomAt(moved, scale, { x: 0, y: 0 }, size.get()));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((point) => {
      const next = view.get().scale > 1 ? AT_REST : zoomAt(AT_REST, DOUBLE_TAP_SCALE, point, size.get());
      view.set(withTiming(next, { duration: duration.short }));
      scheduleOnRN(settle, next.scale);
    });

  return {
    isZoomed,
    gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan)),
    setSize: ({ width, height }: Size) => size.set({ width, height }),
    transform: useAnimatedStyle(() => {
      const { scale, x, y } = view.get();
      return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
    }),
  };
}
