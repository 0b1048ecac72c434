import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Particle } from './particle';

interface ParticleElementProps {
  /** Picture of the particle. */
  children: ReactNode;
  /** Place of the particle in the pool. */
  index: number;
  particles: SharedValue<Particle[]>;
  testId?: string;
}

export function ParticleElement({ children, index, particles, testId }: ParticleElementProps) {
  const look = useAnimatedStyle(() => {
    const particle = particles.get()[index];
    if (!particle?.active) return { opacity: 0 };
    const { x, y, scale, scaleX, scaleY, rotation, opacity } = particle;
    return {
      opacity,
      transform: [
        { translateX: x },
        { translateY: y },
        { scale },
        { scaleX },
        { scaleY },
        { rotate: `${rotation}deg` },
      ],
    };
  });
  return (
    <Animated.View testID={testId} style={[fill, look]}>
      {children}
    </Animated.View>
  );
}

const fill = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
