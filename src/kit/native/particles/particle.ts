export interface Particle {
  /** False for a particle that isn't drawn; its place in the pool is free. */
  active: boolean;
  /** Points from the emitter's centre; `y` grows downwards. */
  x: number;
  y: number;
  /** Speed in points per second. */
  vx: number;
  vy: number;
  /** Acceleration in points per second squared. */
  ay: number;
  /** Share of its speed that the particle loses in a sixtieth of a second. */
  drag: number;
  /** Rotation in degrees, and its speed in degrees per second. */
  rotation: number;
  rotationSpeed: number;
  scale: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
  /** Seconds that the particle has left. */
  life: number;
}

/** What each particle starts from: at rest in the centre, in full. How long it lives is for its maker to say. */
export const EMPTY_PARTICLE: Particle = {
  active: true,
  x: 0,
  y: 0,
  vx: 0,
  vy: 0,
  ay: 0,
  drag: 0,
  rotation: 0,
  rotationSpeed: 0,
  scale: 1,
  scaleX: 1,
  scaleY: 1,
  opacity: 1,
  life: 0,
};

export type ParticleFrameUpdate = (frame: { particle: Particle; deltaTime: number }) => Particle;

export const createPool = (count: number): Particle[] =>
  Array.from({ length: count }, () => ({ ...EMPTY_PARTICLE, active: false }));

/**
 * Not written where it is needed: of functions inside components that use nothing of them the compiler makes ones that
 * the UI's thread can't call.
 */
export function hasActiveParticle(pool: readonly Particle[]): boolean {
  'worklet';
  return pool.some(({ active }) => active);
}

/** The pool after `deltaTime` seconds. */
export function moveParticles(
  pool: readonly Particle[],
  deltaTime: number,
  update?: ParticleFrameUpdate,
): Particle[] {
  'worklet';
  return pool.map((particle) => {
    if (!particle.active) return particle;
    const speed = (1 - particle.drag) ** (60 * deltaTime);
    const moved = {
      ...particle,
      x: particle.x + particle.vx * deltaTime,
      y: particle.y + particle.vy * deltaTime,
      vx: particle.vx * speed,
      vy: (particle.vy + particle.ay * deltaTime) * speed,
      rotation: particle.rotation + particle.rotationSpeed * deltaTime,
      life: particle.life - deltaTime,
    };
    const updated = update ? update({ particle: moved, deltaTime }) : moved;
    return updated.life > 0 ? updated : { ...updated, active: false };
  });
}

/** The pool with new particles in its free places. Those that find none are left out. */
export function addParticles(pool: readonly Particle[], added: readonly Particle[]): Particle[] {
  'worklet';
  const waiting = added.filter(({ active }) => active);
  return pool.map((particle) => (particle.active ? particle : (waiting.shift() ?? particle)));
}
