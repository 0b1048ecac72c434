import { settle, tilt } from './tilt';

const drag = (from: number, points: number) =>
  Array.from({ length: Math.abs(points) }).reduce<number>(
    (degrees) => tilt(degrees, Math.sign(points)),
    from,
  );

test('the scene turns freely up to 30 degrees, then resists, and falls back when it is let go', () => {
  expect(drag(0, 33)).toBe(33);
  expect(drag(0, 50)).toBeGreaterThan(40);
  expect(drag(0, 50)).toBeLessThan(50);
  expect(drag(0, 5000)).toBeLessThanOrEqual(75);
  expect(drag(-70, 20)).toBe(-50);
  expect([settle(44), settle(-44), settle(20)]).toEqual([30, -30, 20]);
});
