import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { ThumbsUpOutlined } from '@/kit/core/icons/ThumbsUpOutlined';
import { ToysGamesHobbies } from '@/kit/core/icons/ToysGamesHobbies';
import { Quillot } from '@/kit/core/Quillot';
import { Text } from '@/kit/core/Text';
import type { InScrollView } from './InScrollView';
import { usePlaygroundStyles } from './usePlaygroundStyles';

interface ScalableProps extends InScrollView {
  /** Whether the box can be turned and moved, too. */
  isFree?: boolean;
}

const FOUND = 'Made you look!';

/** Two fingers scale it without end. Who looks closely finds more in it. */
export function Scalable({ scrolling, isFree = false }: ScalableProps) {
  const frame = usePlaygroundStyles();
  const scale = useSharedValue(1);
  const rotation = useSharedValue(0);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const pinch = Gesture.Pinch()
    .blocksExternalGesture(scrolling)
    .onChange(({ scaleChange }) => scale.set(scale.get() * scaleChange));
  const turn = Gesture.Rotation()
    .blocksExternalGesture(scrolling)
    .onChange(({ rotationChange }) => rotation.set(rotation.get() + rotationChange));
  const pan = Gesture.Pan()
    .maxPointers(1)
    .onChange(({ changeX, changeY }) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    });
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { rotate: `${rotation.get()}rad` },
      { scale: scale.get() },
    ],
  }));

  return (
    <GestureDetector gesture={isFree ? Gesture.Race(Gesture.Simultaneous(pinch, turn), pan) : pinch}>
      <Box collapsable={false} cx={[frame.root, styles.root]}>
        <Animated.View style={[styles.layer, place]}>
          <Gyrant color="primary" />
          <Box cx={[styles.layer, { transform: [{ scale: 0.01 }] }]}>
            <Quillot variant="unauthorized" />
          </Box>
          <Box cx={[styles.layer, { transform: [{ scale: 0.0001 }] }]}>
            <ToysGamesHobbies />
          </Box>
          <Box cx={[styles.layer, { transform: [{ scale: 0.0000001 }] }]}>
            <ThumbsUpOutlined />
            <Text>{FOUND}</Text>
          </Box>
        </Animated.View>
      </Box>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  root: { height: 300, overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
