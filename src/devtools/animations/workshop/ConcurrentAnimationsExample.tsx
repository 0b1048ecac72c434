import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Quillot } from '@/kit/core/Quillot';
import { useTheme } from '@/kit/core/theme/useTheme';
import { TriggerExampleButton } from './TriggerExampleButton';
import { useWorkshopStyles } from './useWorkshopStyles';

/** Three animations that one press starts, each in its own time. */
export function ConcurrentAnimationsExample() {
  const styles = useWorkshopStyles();
  const { rorazodOrura, larchYellow } = useTheme().palette.common;
  const canInterrupt = useSharedValue(true);
  const progressA = useSharedValue(0);
  const progressB = useSharedValue(0);
  const toggle = useSharedValue(0);

  const first = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(toggle.get(), [0, 1], [rorazodOrura, larchYellow]),
    transform: [{ rotate: `${progressA.get() * 90}deg` }],
  }));
  const second = useAnimatedStyle(() => ({
    borderWidth: progressB.get(),
    transform: [{ rotate: `${progressB.get() * 90}deg` }],
  }));

  function start() {
    if (!canInterrupt.get()) return;
    canInterrupt.set(false);
    progressA.set(withTiming(progressA.get() + 1, { duration: 500 }, () => canInterrupt.set(true)));
    progressB.set(withTiming(progressB.get() + 1, { duration: 250 }));
    toggle.set(withTiming(toggle.get() === 0 ? 1 : 0, { duration: 1000 }));
  }

  return (
    <Box cx={styles.row}>
      <Animated.View style={[styles.box, first]}>
        <Quillot variant="maintenance" cx={styles.figure} />
      </Animated.View>
      <Animated.View style={[styles.box, second]}>
        <Quillot variant="maintenance" cx={styles.figure} />
      </Animated.View>
      <TriggerExampleButton onClick={start} />
    </Box>
  );
}
