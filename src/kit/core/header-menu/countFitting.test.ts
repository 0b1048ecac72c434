import { countFitting } from './countFitting';

it.each([
  ['all', 508, 60, 4],
  ['all but the last', 500, 60, 3],
  ['fewer beside a wide "More"', 500, 100, 2],
  ['none', 100, 60, 0],
])('finds room for %s', (_, room, moreWidth, count) => {
  expect(countFitting([100, 120, 150, 90], room, 16, moreWidth)).toBe(count);
});
