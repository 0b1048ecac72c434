import { StyleSheet } from 'react-native';
import { Text } from '@/kit/core/Text';
import { ParticleEmitter, type ParticleFactory } from '@/kit/native/particles/ParticleEmitter';
import { EMPTY_PARTICLE, type ParticleFrameUpdate } from '@/kit/native/particles/particle';
import { FLAME_LIFE } from './useResetOnboarding';

const ignite: ParticleFactory = ({ emitterSize: { width, height } }) => {
  'worklet';
  return {
    ...EMPTY_PARTICLE,
    x: (Math.random() - 0.5) * width,
    y: ((Math.random() - 0.5) * height) / 3,
    vy: (-Math.random() * height) / 5,
    opacity: 0,
    life: FLAME_LIFE,
  };
};

/** Flares up after a while, and is gone just before its end. */
const flicker: ParticleFrameUpdate = ({ particle }) => {
  'worklet';
  return { ...particle, opacity: Math.max(0, 1 - ((3 * particle.life) / FLAME_LIFE - 1.1) ** 2) };
};

/** Flames lie over their parent. Once it no longer burns, the last ones go out by themselves. */
export const Flames = ({ isBurning }: { isBurning: boolean }) => (
  <ParticleEmitter
    aria-hidden
    count={10}
    emitterRate={5}
    continuous={isBurning}
    particleFactory={ignite}
    particleFrameUpdate={flicker}
    cx={styles.area}
  >
    <Text variant="h5">🔥</Text>
  </ParticleEmitter>
);

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
