import { coverSquare, cropOf, keepCovered } from './cropping';

const landscape = { width: 4000, height: 3000 };
const SIDE = 320;

test('cuts out just what the square shows', () => {
  expect(cropOf({ scale: 1, x: 0, y: 0 }, landscape, SIDE)).toEqual({
    x: 500,
    y: 0,
    width: 3000,
    height: 3000,
  });
  const covering = coverSquare(landscape, SIDE);
  // Moved to the right as far as it goes, the picture shows its left edge.
  const moved = keepCovered({ scale: 1, x: 9999, y: 50 }, covering, SIDE);
  expect(cropOf(moved, landscape, SIDE)).toMatchObject({ x: expect.closeTo(0), y: 0, width: 3000 });
  const enlarged = keepCovered({ scale: 9, x: 0, y: 0 }, covering, SIDE);
  expect(cropOf(enlarged, landscape, SIDE)).toEqual({ x: 1250, y: 750, width: 1500, height: 1500 });
});
