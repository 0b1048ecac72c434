import { coverSquare, cropOf, keepCovered } from './cropping';

const landscape = { width: 4000, height: 3000 };
const SIDE = 320;
const covering = coverSquare(landscape, SIDE);

test.each([
  ['its middle at first', { scale: 1, x: 0, y: 0 }, [500, 0, 3000]],
  ['its left edge, moved to the right as far as it goes', { scale: 1, x: 9999, y: 50 }, [0, 0, 3000]],
  ['a quarter of it, however much it is enlarged', { scale: 9, x: 0, y: 0 }, [1250, 750, 1500]],
])('cuts out of a photo %s', (_, wanted, [x, y, side]) => {
  const crop = cropOf(keepCovered(wanted, covering, SIDE), landscape, SIDE);
  const rounded = Object.values(crop).map(Math.round);
  expect(rounded).toEqual([x, y, side, side]);
});
