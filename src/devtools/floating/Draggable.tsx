import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';

interface DraggableProps {
  visible?: boolean;
  /** Where it begins, as a share of the screen's height. */
  initialHeight: number;
  /** Comes before `onDrag`, however quick the hand is; a press-in may come after it. */
  onTouch?: () => void;
  onDrag?: () => void;
  children: ReactNode;
}

const MARGIN = 8;
/** Height of headers and bottom bars, which stay free. */
const BAR = 64;
/** The smallest move that counts as a drag, as a finger that presses moves a little, too. */
const SMALLEST_DRAG = 8;

const clamp = (value: number, lowest: number, highest: number) => Math.max(lowest, Math.min(value, highest));

/** Floats over the app and can be moved out of the way. It rests at the nearer side of the screen. */
export function Draggable({ visible = true, initialHeight, onTouch, onDrag, children }: DraggableProps) {
  const insets = useSafeAreaInsets();
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [size, setSize] = useState({ width: 0, height: 0 });
  /** Shares of the area, so that it stays inside a window that changes its size. */
  const [rest, setRest] = useState({ side: 'right', height: initialHeight });
  const [drag, setDrag] = useState<{ x: number; y: number }>();

  const place = {
    left: rest.side === 'right' ? area.width - size.width - MARGIN : MARGIN,
    top: clamp(rest.height * area.height, insets.top + BAR, area.height - insets.bottom - BAR - size.height),
  };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .minDistance(SMALLEST_DRAG)
    .onBegin(() => onTouch?.())
    .onStart(() => onDrag?.())
    .onUpdate(({ translationX, translationY }) => setDrag({ x: translationX, y: translationY }))
    .onEnd(({ translationX, translationY }) => {
      const isRight = place.left + translationX + size.width / 2 > area.width / 2;
      setRest({ side: isRight ? 'right' : 'left', height: (place.top + translationY) / area.height });
    })
    .onFinalize(() => setDrag(undefined));

  return (
    <Box
      pointerEvents="box-none"
      hidden={!visible}
      onLayout={({ nativeEvent: { layout } }) => setArea(layout)}
      cx={StyleSheet.absoluteFill}
    >
      <GestureDetector gesture={pan}>
        <Box
          collapsable={false}
          onLayout={({ nativeEvent: { layout } }) => setSize(layout)}
          cx={[styles.place, place, drag && { transform: [{ translateX: drag.x }, { translateY: drag.y }] }]}
        >
          {children}
        </Box>
      </GestureDetector>
    </Box>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute' } });
