import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withDecay } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import type { InScrollView } from './InScrollView';
import { usePlaygroundStyles } from './usePlaygroundStyles';

const SIZE = 48;

/** Glides on when it is thrown, and springs back from the edges. */
export function Throwable({ scrolling }: InScrollView) {
  const styles = usePlaygroundStyles();
  const { size, onLayout } = useComponentSize();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [boundX, boundY] = [(size.width - SIZE) / 2, (size.height - SIZE) / 2];

  const pan = Gesture.Pan()
    .blocksExternalGesture(scrolling)
    .onChange(({ changeX, changeY }) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    })
    .onFinalize(({ velocityX, velocityY }) => {
      x.set(withDecay({ velocity: velocityX, clamp: [-boundX, boundX], rubberBandEffect: true }));
      y.set(withDecay({ velocity: velocityY, clamp: [-boundY, boundY], rubberBandEffect: true }));
    });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureDetector gesture={pan}>
      <Box collapsable={false} onLayout={onLayout} cx={[styles.root, { height: 150 }]}>
        <Animated.View style={place}>
          <Gyrant color="primary" cx={{ width: SIZE, height: SIZE }} />
        </Animated.View>
      </Box>
    </GestureDetector>
  );
}
