import { coverWindow, cropOf, keepCovered } from './cropping';

const landscape = { width: 4000, height: 3000 };
const portrait = { width: 3000, height: 4000 };
const square = { width: 320, height: 320 };
const wide = { width: 320, height: 180 };

test.each([
  ['its middle at first', landscape, square, { scale: 1, x: 0, y: 0 }, [500, 0, 3000, 3000]],
  [
    'its left edge, moved as far as it goes',
    landscape,
    square,
    { scale: 1, x: 9999, y: 50 },
    [0, 0, 3000, 3000],
  ],
  ['a quarter of it, however enlarged', landscape, square, { scale: 9, x: 0, y: 0 }, [1250, 750, 1500, 1500]],
  ['all of its width', landscape, wide, { scale: 1, x: 0, y: 0 }, [0, 375, 4000, 2250]],
  ['a part to the left and below', landscape, wide, { scale: 2, x: 16, y: -8 }, [900, 988, 2000, 1125]],
  ['all of its width, standing', portrait, wide, { scale: 1, x: 0, y: 0 }, [0, 1156, 3000, 1688]],
])('cuts out of a photo %s', (_, photo, window, wanted, expected) => {
  const crop = cropOf(keepCovered(wanted, coverWindow(photo, window), window), photo, window);
  expect(Object.values(crop).map(Math.round)).toEqual(expected);
});
