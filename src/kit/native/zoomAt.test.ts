import { zoomAt } from './zoomAt';

const box = { width: 400, height: 800 };
const atRest = { scale: 1, x: 0, y: 0 };

test.each([
  ['the middle stays in the middle', 2, { x: 200, y: 400 }, { scale: 2, x: 0, y: 0 }],
  ['the touched spot stays under the finger', 2, { x: 300, y: 300 }, { scale: 2, x: -100, y: 100 }],
  ['a corner stays in its corner', 3, { x: 0, y: 800 }, { scale: 3, x: 400, y: -800 }],
  ['there is a largest size', 9, { x: 200, y: 400 }, { scale: 5, x: 0, y: 0 }],
  ['nothing gets smaller than its box', 0.5, { x: 0, y: 0 }, atRest],
])('%s', (_, scale, point, expected) => {
  expect(zoomAt(atRest, scale, point, box)).toEqual(expected);
});

test('a picture that gets smaller again fills its box', () => {
  expect(zoomAt({ scale: 3, x: 400, y: 0 }, 1.5, { x: 400, y: 400 }, box)).toEqual({
    scale: 1.5,
    x: 100,
    y: 0,
  });
});
