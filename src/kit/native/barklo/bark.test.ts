import { createBark, fadeBark } from './bark';
import { PUP_LEFT_EAR_PIVOT, PUP_TAIL_PIVOT } from './pupSize';

test('rises on its own side, and fades only at its end', () => {
  const size = { width: 200, height: 240 };
  const left = createBark('left', size);
  expect(left.x).toBeLessThan(-79);
  expect(createBark('right', size).x).toBeGreaterThan(59);
  expect(left.vy).toBeLessThan(0);
  const opacityAt = (life: number) => fadeBark({ particle: { ...left, life }, deltaTime: 0 }).opacity;
  expect([opacityAt(2), opacityAt(0.7), opacityAt(0)]).toEqual([1, 1, 0]);
  expect(opacityAt(0.3)).toBeCloseTo(0.2025);
});

test('pivots count from the middle of the mascot', () => {
  expect(PUP_TAIL_PIVOT.x).toBeCloseTo(29.032);
  expect(PUP_TAIL_PIVOT.y).toBeCloseTo(-32.258);
  expect(PUP_LEFT_EAR_PIVOT.y).toBeCloseTo(-99.539);
});
