import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Heart } from '@/kit/core/icons/Heart';
import {
  ParticleEmitter,
  type ParticleEmitterHandle,
  type ParticleFactory,
} from '@/kit/native/particles/ParticleEmitter';
import { EMPTY_PARTICLE } from '@/kit/native/particles/particle';

/** How many hearts burst at once, unless somebody wants more. */
export const PARTICLE_PULSE_COUNT = 7;

const MAX_ROTATION = 90;
const INITIAL_VELOCITY = 150;

/** Hearts burst all around, then float upwards and turn over. */
const createHeart: ParticleFactory = ({ index, pulseCount }) => {
  'worklet';
  const angle = ((2 * index + Math.random()) * Math.PI) / pulseCount;
  const scale = 0.75 + Math.random() * 0.5;
  const rotation = (Math.random() - 0.5) * MAX_ROTATION;
  const speed = INITIAL_VELOCITY / scale;
  return {
    ...EMPTY_PARTICLE,
    scale,
    vx: (speed * Math.cos(angle)) / 1.5,
    vy: speed * Math.sin(angle),
    ay: -400,
    drag: 0.01,
    rotation,
    rotationSpeed: (-rotation / 3) * 2,
    life: 3,
  };
};

interface HeartEmitterProps {
  /** Another number needs another emitter. */
  maxHearts: number;
  ref?: Ref<ParticleEmitterHandle>;
}

export const HeartEmitter = ({ maxHearts, ref }: HeartEmitterProps) => (
  <ParticleEmitter ref={ref} aria-hidden count={maxHearts} particleFactory={createHeart} cx={styles.area}>
    <Heart color="error" />
  </ParticleEmitter>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
