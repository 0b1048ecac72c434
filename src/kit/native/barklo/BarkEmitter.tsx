import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Text } from '@/kit/core/Text';
import {
  ParticleEmitter,
  type ParticleEmitterHandle,
  type ParticleFactory,
} from '../particles/ParticleEmitter';
import { createBark, fadeBark, type Side } from './bark';

const MOST_BARKS = 8;

/** "Bark!", now on the one side of the puppy, now on the other. */
export function BarkEmitter({ ref }: { ref?: Ref<ParticleEmitterHandle> }) {
  const lastSide = useSharedValue<Side>('left');
  const bark: ParticleFactory = ({ emitterSize }) => {
    'worklet';
    const side = lastSide.get() === 'left' ? 'right' : 'left';
    lastSide.set(side);
    return createBark(side, emitterSize);
  };
  return (
    <ParticleEmitter
      ref={ref}
      count={MOST_BARKS}
      particleFactory={bark}
      particleFrameUpdate={fadeBark}
      cx={styles.root}
    >
      <Text variant="primaryBody1">Bark!</Text>
    </ParticleEmitter>
  );
}

const styles = StyleSheet.create({ root: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
