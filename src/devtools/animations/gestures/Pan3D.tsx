import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Quillot } from '@/kit/core/Quillot';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LogoWaterfall } from '../particles/LogoWaterfall';
import { moveInDepth } from './depth';
import type { InScrollView } from './InScrollView';
import { settle, tilt } from './tilt';

/** Distance between two layers. */
const DEPTH = 48;
const LOGO = 24;
const FLOOR = 'Cool 3D floor, huh?';

interface LayerProps {
  x: SharedValue<number>;
  y: SharedValue<number>;
  depth: number;
  /** The floor lies at the feet of the other layers. */
  isFloor?: boolean;
  children: ReactNode;
}

function Layer({ x, y, depth, isFloor = false, children }: LayerProps) {
  const place = useAnimatedStyle(() => ({
    transform: [
      { perspective: 1600 },
      { rotateY: `${x.get()}deg` },
      { rotateX: `${-y.get()}deg` },
      moveInDepth(depth),
      ...(isFloor ? [{ translateY: 90 }, { rotateX: '90deg' }] : []),
    ],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { justifyContent: 'center' }, place]}>
      {children}
    </Animated.View>
  );
}

/** Layers that a finger tilts as if they were one solid scene. */
export function Pan3D({ scrolling }: InScrollView) {
  const styles = useStyles();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const pan = Gesture.Pan()
    .blocksExternalGesture(scrolling)
    .onChange(({ changeX, changeY }) => {
      x.set(tilt(x.get(), changeX));
      y.set(tilt(y.get(), changeY));
    })
    .onFinalize(() => {
      x.set(withTiming(settle(x.get())));
      y.set(withTiming(settle(y.get())));
    });

  return (
    <GestureDetector gesture={pan}>
      <Box collapsable={false} cx={styles.root}>
        <Layer x={x} y={y} depth={-DEPTH}>
          <Box cx={styles.wall}>
            <LogoWaterfall particleSize={LOGO} />
          </Box>
        </Layer>
        <Layer x={x} y={y} depth={-DEPTH / 2}>
          <LogoWaterfall particleSize={LOGO} cx={styles.floating} />
        </Layer>
        <Layer x={x} y={y} depth={DEPTH - 8} isFloor>
          <Box cx={styles.floor}>
            <Text cx={styles.floorText}>{FLOOR}</Text>
          </Box>
        </Layer>
        <Layer x={x} y={y} depth={0}>
          <Quillot variant="maintenance" cx={styles.figure} />
        </Layer>
        <Layer x={x} y={y} depth={DEPTH / 2}>
          <LogoWaterfall particleSize={LOGO} cx={styles.floating} />
        </Layer>
      </Box>
    </GestureDetector>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { height: 180, zIndex: -1 },
  wall: {
    flex: 1,
    marginTop: spacing(2),
    marginHorizontal: spacing(2),
    borderTopLeftRadius: shape.borderRadius,
    borderTopRightRadius: shape.borderRadius,
    overflow: 'hidden',
    backgroundColor: palette.common.rorazodOrura,
  },
  floating: { top: -200 },
  floor: {
    height: spacing(12),
    justifyContent: 'flex-end',
    marginHorizontal: spacing(2),
    padding: spacing(2),
    borderBottomLeftRadius: shape.borderRadius,
    borderBottomRightRadius: shape.borderRadius,
    backgroundColor: palette.common.granite,
  },
  floorText: { color: palette.common.alwaysLight },
  figure: { alignSelf: 'center' },
}));
