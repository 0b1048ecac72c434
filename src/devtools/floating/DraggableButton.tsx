import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface DraggableButtonProps {
  visible: boolean;
  onPress: () => void;
  'aria-label': string;
  testId?: string;
  children: ReactNode;
}

const SIZE = 48;
const MARGIN = 8;
/** Headers and bottom bars stay free. */
const BAR = 64;
/** A finger that presses moves a little, too. */
const SMALLEST_DRAG = 8;

const clamp = (value: number, lowest: number, highest: number) => Math.max(lowest, Math.min(value, highest));

/** A button that can be moved out of the way. It rests at the nearer side of the screen. */
export function DraggableButton({ visible, onPress, testId, children, ...props }: DraggableButtonProps) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const [area, setArea] = useState({ width: 0, height: 0 });
  /** Shares of the area, so that the button stays inside a window that changes its size. */
  const [rest, setRest] = useState({ side: 'right', height: 2 / 3 });
  const [drag, setDrag] = useState<{ x: number; y: number }>();
  const wasDragged = useRef(false);

  const place = {
    left: rest.side === 'right' ? area.width - SIZE - MARGIN : MARGIN,
    top: clamp(rest.height * area.height, insets.top + BAR, area.height - insets.bottom - BAR - SIZE),
  };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .minDistance(SMALLEST_DRAG)
    .onStart(() => {
      wasDragged.current = true;
    })
    .onUpdate(({ translationX, translationY }) => setDrag({ x: translationX, y: translationY }))
    .onEnd(({ translationX, translationY }) => {
      const isRight = place.left + translationX + SIZE / 2 > area.width / 2;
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
          cx={[styles.place, place, drag && { transform: [{ translateX: drag.x }, { translateY: drag.y }] }]}
        >
          <IconButton
            {...props}
            onClickIn={() => {
              wasDragged.current = false;
            }}
            // A browser takes the end of a drag for a press.
            onClick={() => !wasDragged.current && onPress()}
            testId={testId}
            cx={styles.button}
          >
            {children}
          </IconButton>
        </Box>
      </GestureDetector>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shadows }) => ({
  place: { position: 'absolute' },
  button: {
    width: SIZE,
    height: SIZE,
    backgroundColor: palette.background.paper,
    boxShadow: shadows[1],
  },
}));
