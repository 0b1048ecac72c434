import { useState } from 'react';
import Animated, { Easing, FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Quillot } from '@/kit/core/Quillot';
import { Text } from '@/kit/core/Text';
import { TriggerExampleButton } from './TriggerExampleButton';
import { useWorkshopStyles } from './useWorkshopStyles';

const easing = Easing.out(Easing.ease);
const entering = FadeIn.duration(300).easing(easing);
const exiting = FadeOut.duration(300).easing(easing);
const layout = LinearTransition.duration(300).easing(easing);

const EXPANDED = 'Expanded!';

const steps = ['hidden', 'shown', 'expanded'] as const;

/** A box that comes, grows and goes. */
export function TransitionExample() {
  const styles = useWorkshopStyles();
  const [index, setIndex] = useState(0);
  const step = steps[index];
  return (
    <Box cx={styles.area}>
      {step !== 'hidden' && (
        <Animated.View
          entering={entering}
          exiting={exiting}
          layout={layout}
          style={[styles.box, { width: 150, height: 'auto' }]}
        >
          <Animated.View layout={layout}>
            <Quillot variant="maintenance" cx={styles.figure} />
          </Animated.View>
          {step === 'expanded' && (
            <Animated.View entering={entering} layout={layout} style={{ marginTop: 8 }}>
              <Text align="center">{EXPANDED}</Text>
            </Animated.View>
          )}
        </Animated.View>
      )}
      <TriggerExampleButton onClick={() => setIndex((index + 1) % steps.length)} />
    </Box>
  );
}
