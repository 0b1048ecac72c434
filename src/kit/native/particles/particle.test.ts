import { addParticles, createPool, EMPTY_PARTICLE, moveParticles, type Particle } from './particle';

const particle = (fields: Partial<Particle> = {}): Particle => ({ ...EMPTY_PARTICLE, life: 2, ...fields });
const alive = (pool: readonly Particle[]) => pool.filter(({ active }) => active).length;

test('flies, falls and turns until its life has run out', () => {
  let pool = addParticles(createPool(1), [particle({ vx: 10, vy: -20, ay: 40, rotationSpeed: 90 })]);
  pool = moveParticles(pool, 1);
  expect(pool).toMatchObject([{ active: true, x: 10, y: -20, vy: 20, rotation: 90, life: 1 }]);
  expect(alive(moveParticles(pool, 1))).toBe(0);
});

test('loses speed by its drag, however long the frames are', () => {
  const start = [particle({ vx: 100, drag: 0.01 })];
  const [once] = moveParticles(start, 1 / 30);
  const [twice] = moveParticles(moveParticles(start, 1 / 60), 1 / 60);
  expect(once?.vx).toBeCloseTo(98.01);
  expect(twice?.vx).toBeCloseTo(98.01);
});

test('goes at once when its maker says so, with life left', () => {
  const pool = moveParticles([particle()], 0.1, (frame) => ({ ...frame.particle, active: false }));
  expect(alive(pool)).toBe(0);
});

test('takes only free places, and none for what is not to be seen', () => {
  const [first] = createPool(1);
  const pool = addParticles(
    [particle({ x: 1 }), ...createPool(2)],
    [particle({ active: false }), particle({ x: 2 })],
  );
  expect(pool.map(({ x }) => x)).toEqual([1, 2, first?.x]);
  expect(addParticles(pool, [particle({ x: 3 }), particle({ x: 4 })]).map(({ x }) => x)).toEqual([1, 2, 3]);
});
