import { useEffect, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '@/kit/core/Box';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type Moment, PADDLE_INSET, PADDLE_WIDTH, PUCK_SIZE, placePaddle, play, serve } from './puck';

const SERVE_DELAY = 1000;

const START: Moment = { position: { x: 0, y: 0 }, velocity: { x: 0, y: 0 }, computer: 0, player: 0 };

/** People below against the computer above. It plays by itself until somebody touches it. */
export function PuckGame() {
  const styles = useStyles();
  const { size, onLayout } = useComponentSize();
  const [score, setScore] = useState({ player: 0, computer: 0 });
  const moment = useSharedValue(START);
  const isPaused = useSharedValue(true);
  const isPlaying = useSharedValue(false);
  const spin = useSharedValue(0);

  useEffect(() => {
    spin.set(withRepeat(withTiming(-360, { duration: 1000, easing: Easing.linear }), -1));
  }, [spin]);

  // On a narrower board a paddle could lie outside.
  const { width, height } = size;
  useEffect(() => {
    if (width && height) moment.set(START);
  }, [width, height, moment]);

  // Each point and each new size begin with a serve.
  const round = `${score.player}:${score.computer} ${width}x${height}`;
  useEffect(() => {
    if (round.endsWith(' 0x0')) return;
    const timer = setTimeout(() => {
      moment.set({ ...moment.get(), velocity: serve() });
      isPaused.set(false);
    }, SERVE_DELAY);
    return () => {
      clearTimeout(timer);
      isPaused.set(true);
      moment.set({ ...moment.get(), position: START.position, velocity: START.velocity });
    };
  }, [round, moment, isPaused]);

  const count = (scorer: keyof typeof score) =>
    setScore((current) => ({ ...current, [scorer]: current[scorer] + 1 }));

  useFrameCallback(({ timeSincePreviousFrame }) => {
    if (!timeSincePreviousFrame || isPaused.get()) return;
    const { scorer, ...next } = play(moment.get(), timeSincePreviousFrame / 1000, size, isPlaying.get());
    moment.set(next);
    if (!scorer) return;
    isPaused.set(true);
    scheduleOnRN(count, scorer);
  });

  const pan = Gesture.Pan()
    .onBegin(() => isPlaying.set(true))
    .onChange(({ changeX }) => {
      const current = moment.get();
      moment.set({ ...current, player: placePaddle(current.player + changeX, size) });
    })
    .onFinalize(() => isPlaying.set(false));

  const computer = useAnimatedStyle(() => ({ transform: [{ translateX: moment.get().computer }] }));
  const player = useAnimatedStyle(() => ({ transform: [{ translateX: moment.get().player }] }));
  const puck = useAnimatedStyle(() => {
    const { x, y } = moment.get().position;
    return { transform: [{ translateX: x }, { translateY: y }, { rotate: `${spin.get()}deg` }] };
  });

  return (
    <>
      <Box cx={styles.score}>
        <Text variant="primaryBody1">{`You - ${score.player}`}</Text>
        <Text variant="primaryBody1">{`${score.computer} - Comp`}</Text>
      </Box>
      <GestureDetector gesture={pan}>
        <Box collapsable={false} cx={styles.area}>
          <Box cx={styles.board} onLayout={onLayout}>
            <Animated.View style={[styles.paddle, styles.top, computer]} />
            <Animated.View style={puck}>
              <Gyrant color="primary" cx={styles.puck} />
            </Animated.View>
            <Animated.View style={[styles.paddle, styles.bottom, player]} />
          </Box>
        </Box>
      </GestureDetector>
    </>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  score: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing(2) },
  area: { flex: 1, padding: spacing(2) },
  board: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    backgroundColor: palette.grey[100],
  },
  paddle: {
    position: 'absolute',
    width: PADDLE_WIDTH,
    height: 4,
    borderRadius: 2,
    backgroundColor: palette.common.obsidian,
  },
  top: { top: PADDLE_INSET - 2 },
  bottom: { bottom: PADDLE_INSET - 2 },
  puck: { width: PUCK_SIZE, height: PUCK_SIZE },
}));
