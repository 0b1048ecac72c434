import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/kit/core/Box';
import {
  ParticleEmitter,
  type ParticleEmitterHandle,
  type ParticleFactory,
} from '@/kit/native/particles/ParticleEmitter';
import { EMPTY_PARTICLE, type ParticleFrameUpdate } from '@/kit/native/particles/particle';

export const CONFETTI_COUNT = 30;
const INITIAL_VELOCITY = 40;
const PARTICLE_LIFE = 1.5;

/** Confetti flies in all directions, the smaller the faster. */
const burst: ParticleFactory = ({ index, pulseCount }) => {
  'worklet';
  const angle = ((2 * index + Math.random()) * Math.PI) / pulseCount;
  const scale = Math.random() * 0.5 + 0.45;
  const speed = INITIAL_VELOCITY / scale;
  return {
    ...EMPTY_PARTICLE,
    scale,
    vx: speed * Math.cos(angle),
    vy: speed * Math.sin(angle),
    drag: 0.01,
    life: PARTICLE_LIFE,
  };
};

const fade: ParticleFrameUpdate = ({ particle }) => {
  'worklet';
  return { ...particle, opacity: Math.min(1, particle.life) };
};

const randomColor = () =>
  `#${Math.floor(Math.random() * 0x1000000)
    .toString(16)
    .padStart(6, '0')}`;

function Confetti() {
  const [backgroundColor] = useState(randomColor);
  return <Box cx={{ width: 3, height: 3, backgroundColor }} />;
}

/** Lies over its parent and bursts when its handle says so. */
export const ConfettiEmitter = ({ ref }: { ref?: Ref<ParticleEmitterHandle> }) => (
  <ParticleEmitter
    ref={ref}
    aria-hidden
    count={CONFETTI_COUNT}
    particleFactory={burst}
    particleFrameUpdate={fade}
    cx={styles.area}
  >
    <Confetti />
  </ParticleEmitter>
);

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
