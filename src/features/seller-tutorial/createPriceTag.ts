import { EMPTY_PARTICLE, type Particle } from '@/kit/native/particles/particle';

const MIN_PARTICLE_VELOCITY = 110;
const HORIZONTAL_VELOCITY_MULTIPLIER = 1.4;
const PARTICLE_GRAVITY = 420;
const PARTICLE_LIFE = 1.1;
const MAX_PARTICLE_ROTATION_SPEED = 240;
const MIN_PARTICLE_SCALE = 0.6;

/** One of the tags that burst from the icon, each in its own direction. */
export function createPriceTag({ index, pulseCount = 1 }: { index: number; pulseCount?: number }): Particle {
  'worklet';
  const wedge = (2 * Math.PI) / pulseCount;
  const angle = wedge * (index + Math.random());
  const speed = MIN_PARTICLE_VELOCITY * (1 + Math.random());
  return {
    ...EMPTY_PARTICLE,
    vx: Math.cos(angle) * speed * HORIZONTAL_VELOCITY_MULTIPLIER,
    vy: Math.sin(angle) * speed,
    ay: PARTICLE_GRAVITY,
    life: PARTICLE_LIFE,
    rotation: Math.random() * 360,
    rotationSpeed: (2 * Math.random() - 1) * MAX_PARTICLE_ROTATION_SPEED,
    scale: MIN_PARTICLE_SCALE * (1 + Math.random()),
  };
}
