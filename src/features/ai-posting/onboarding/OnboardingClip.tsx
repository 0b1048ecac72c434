import { useEffect, useEffectEvent } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '@/kit/core/Box';
import { Furniture } from '@/kit/core/icons/Furniture';
import { Sparkles } from '@/kit/core/icons/Sparkles';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const DURATION = 5000;

/** When the lines of the listing are written, as shares of the clip, and how wide they become. */
const lines = [
  { from: 0.5, width: 88 },
  { from: 0.6, width: 150 },
  { from: 0.7, width: 120 },
] as const;

interface OnboardingClipProps {
  size: number;
  isPlaying: boolean;
  onEnd: () => void;
}

/** Clip of a photo that becomes a listing. Played again after its end, it begins anew. */
export function OnboardingClip({ size, isPlaying, onEnd }: OnboardingClipProps) {
  const styles = useStyles();
  const time = useSharedValue(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const finish = () => end();
    if (!isPlaying) return cancelAnimation(time);
    if (time.get() >= 1) time.set(0);
    const left = DURATION * (1 - time.get());
    time.set(
      withTiming(1, { duration: left, easing: Easing.linear }, (isFinished) => {
        if (isFinished) scheduleOnRN(finish);
      }),
    );
    return () => cancelAnimation(time);
  }, [isPlaying, time]);

  const flash = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [0.24, 0.27, 0.36], [0, 1, 0], 'clamp'),
  }));
  const thing = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(time.get(), [0.36, 0.48], [0, -size * 0.16], 'clamp') },
      { scale: interpolate(time.get(), [0, 0.24, 0.36, 0.48], [0.9, 1.1, 1.1, 0.8], 'clamp') },
    ],
  }));
  const card = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(time.get(), [0.36, 0.48], [size * 0.5, 0], 'clamp') }],
  }));

  return (
    <Box aria-hidden cx={[styles.root, { width: size, height: size }]}>
      <Animated.View style={thing}>
        <Furniture cx={{ width: size * 0.5, height: size * 0.5 }} />
      </Animated.View>
      <Animated.View style={[styles.card, { height: size * 0.38 }, card]}>
        <Sparkles color="primary" />
        {lines.map((line) => (
          <WrittenLine key={line.from} time={time} {...line} />
        ))}
      </Animated.View>
      <Animated.View style={[styles.flash, flash]} />
    </Box>
  );
}

function WrittenLine({ time, from, width }: (typeof lines)[number] & { time: SharedValue<number> }) {
  const styles = useStyles();
  const written = useAnimatedStyle(() => ({
    width: interpolate(time.get(), [from, from + 0.1], [0, width], 'clamp'),
  }));
  return <Animated.View style={[styles.line, written]} />;
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  card: {
    position: 'absolute',
    bottom: 0,
    width: '70%',
    gap: spacing(1.5),
    padding: spacing(2),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: palette.background.paper,
  },
  line: { height: 12, borderRadius: 6, backgroundColor: palette.common.limestonePressed },
  flash: { position: 'absolute', inset: 0, backgroundColor: palette.common.alwaysLight },
}));
