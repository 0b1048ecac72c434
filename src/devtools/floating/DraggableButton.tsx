import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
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
  const start = useRef({ x: 0, y: 0 });
  const wasDragged = useRef(false);

  const place = {
    left: rest.side === 'right' ? area.width - SIZE - MARGIN : MARGIN,
    top: clamp(rest.height * area.height, insets.top + BAR, area.height - insets.bottom - BAR - SIZE),
  };

  const moveOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    x: pageX - start.current.x,
    y: pageY - start.current.y,
  });

  function settle(event: GestureResponderEvent) {
    const { x, y } = moveOf(event);
    const isRight = place.left + x + SIZE / 2 > area.width / 2;
    setRest({ side: isRight ? 'right' : 'left', height: (place.top + y) / area.height });
    setDrag(undefined);
  }

  return (
    <Box
      pointerEvents="box-none"
      hidden={!visible}
      onLayout={({ nativeEvent: { layout } }) => setArea(layout)}
      cx={StyleSheet.absoluteFill}
    >
      <Box
        onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
          start.current = { x: pageX, y: pageY };
          return false;
        }}
        onMoveShouldSetResponderCapture={(event) => {
          const { x, y } = moveOf(event);
          return Math.hypot(x, y) > SMALLEST_DRAG;
        }}
        onResponderMove={(event) => {
          wasDragged.current = true;
          setDrag(moveOf(event));
        }}
        onResponderRelease={settle}
        onResponderTerminate={() => setDrag(undefined)}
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
