import { EMPTY_PARTICLE, type Particle } from '@/kit/native/particles/particle';

const LARGEST_SCALE = 3.5;
/** Points per second and unit of scale: the larger, the nearer, the faster. */
const SPEED = 150 / LARGEST_SCALE;
/** Logos end above the area, not by age. */
const FOREVER = 10_000;

export const LOGO_COUNT = 8;

interface Area {
  width: number;
  height: number;
}

/** Logos rise from below the area, now in its left half, now in its right. */
export function createLogo(index: number, { width, height }: Area, size: number): Particle {
  'worklet';
  const scale = 1 + Math.random() * (LARGEST_SCALE - 1);
  const half = (size * scale) / 2;
  const distance = half / 2 + Math.random() * (width / 2 - half);
  return {
    ...EMPTY_PARTICLE,
    x: index % 2 === 0 ? -distance : distance,
    y: height / 2 + half,
    vy: -SPEED * scale,
    scale,
    rotation: Math.random() * 360,
    rotationSpeed: -17.5 * (1 + Math.random()),
    life: FOREVER,
  };
}

export function endAbove(logo: Particle, { height }: Area, size: number): Particle {
  'worklet';
  return logo.y < -height / 2 - (logo.scale * size) / 2 ? { ...logo, active: false } : logo;
}

/** Logos per second, so that all of them are spread over the way of the slowest. */
export const logoRate = ({ height }: Area, size: number) =>
  (LOGO_COUNT * SPEED) / (height + LARGEST_SCALE * size);
