import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

const PIECES = Array.from({ length: 28 }, (_, index) => index);
const FALL_DURATION = 6000;
const SWAY = 16;

/** Falls over the whole screen again and again, and lets presses through. */
export function Confetti() {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const fall = useSharedValue(0);
  useEffect(() => {
    fall.set(withRepeat(withTiming(1, { duration: FALL_DURATION, easing: Easing.linear }), -1));
  }, [fall]);
  if (isStill) return null;
  return (
    <Box cx={styles.area} aria-hidden>
      {PIECES.map((piece) => (
        <Piece key={piece} index={piece} fall={fall} />
      ))}
    </Box>
  );
}

/** Where and when a piece falls follows from its number: evenly spread, and without a pattern to the eye. */
function Piece({ index, fall }: { index: number; fall: SharedValue<number> }) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { common } = useTheme().palette;
  const colors = [common.rorazodOrura, common.larchYellow, common.paintbrushRed, common.lupine];
  const start = (index * 0.618) % 1;

  const movement = useAnimatedStyle(() => {
    const progress = (fall.get() + start) % 1;
    const turn = 2 * Math.PI * progress;
    return {
      transform: [
        { translateX: SWAY * Math.sin(2 * turn) },
        { translateY: progress * (height + 2 * SWAY) - SWAY },
        { rotate: `${turn * (1 + (index % 3))}rad` },
      ],
    };
  });

  const look = {
    left: `${(index * index * 37.19) % 100}%`,
    backgroundColor: colors[index % colors.length],
  } as const;
  return <Animated.View style={[styles.piece, look, movement]} />;
}

const useStyles = makeStyles(() => ({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  piece: { position: 'absolute', top: 0, width: 8, height: 12, borderRadius: 2 },
}));
