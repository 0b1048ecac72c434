import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Quillot } from '@/kit/core/Quillot';
import { TriggerExampleButton } from './TriggerExampleButton';
import { useWorkshopStyles } from './useWorkshopStyles';

/** A quarter turn for each press; presses during a turn don't count. */
export function RotatingBoxExample() {
  const styles = useWorkshopStyles();
  const canInterrupt = useSharedValue(true);
  const progress = useSharedValue(0);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 90}deg` }] }));

  function turn() {
    if (!canInterrupt.get()) return;
    canInterrupt.set(false);
    progress.set(withTiming(progress.get() + 1, { duration: 500 }, () => canInterrupt.set(true)));
  }

  return (
    <Box cx={styles.area}>
      <Animated.View style={[styles.box, turned]}>
        <Quillot variant="maintenance" cx={styles.figure} />
      </Animated.View>
      <TriggerExampleButton onClick={turn} />
    </Box>
  );
}
