import { EMPTY_PARTICLE, type Particle, type ParticleFrameUpdate } from '../particles/particle';
import { PUP_TAIL_PIVOT } from './pupSize';

const PARTICLE_LIFE = 2;

export type Side = 'left' | 'right';

/** One "Bark!", which rises beside the puppy. */
export function createBark(side: Side, { width, height }: { width: number; height: number }): Particle {
  'worklet';
  const random = (from: number, to: number) => from + Math.random() * (to - from);
  return {
    ...EMPTY_PARTICLE,
    x: width * (side === 'left' ? random(-0.7, -0.4) : random(0.3, 0.7)),
    y: random(-height / 6, height / 6) + PUP_TAIL_PIVOT.y,
    vy: -random(height / 10, height / 5),
    rotation: random(-10, 10),
    rotationSpeed: random(-5, 5),
    life: PARTICLE_LIFE,
  };
}

/** Fades a "Bark!" in the last third of its life. */
export const fadeBark: ParticleFrameUpdate = ({ particle }) => {
  'worklet';
  return { ...particle, opacity: Math.min(1, ((3 * particle.life) / PARTICLE_LIFE) ** 2) };
};
