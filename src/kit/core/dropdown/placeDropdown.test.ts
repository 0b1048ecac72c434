import { placeDropdown } from './placeDropdown';

const screen = { width: 390, height: 844 };
const anchor = { x: 16, y: 100, width: 80, height: 40 };

it.each([
  ['below its anchor', anchor, { left: 16, top: 144, maxHeight: 692 }],
  ['within the right side', { ...anchor, x: 300 }, { left: 182, top: 144, maxHeight: 692 }],
  ['above an anchor at the foot', { ...anchor, y: 760 }, { left: 16, bottom: 88, maxHeight: 748 }],
])('hangs %s', (_where, from, place) => {
  expect(placeDropdown(from, screen, 200)).toEqual(place);
});
