import { placeDropdown } from './placeDropdown';

const room = { width: 390, height: 844, topBar: 40, bottomBar: 20 };
const anchor = { x: 16, y: 100, width: 80, height: 40 };

it.each([
  ['below its anchor', anchor, { left: 16, top: 144, maxHeight: 672 }],
  ['within the right side', { ...anchor, x: 300 }, { left: 182, top: 144, maxHeight: 672 }],
  ['above an anchor at the foot', { ...anchor, y: 760 }, { left: 16, bottom: 88, maxHeight: 708 }],
])('hangs %s', (_where, from, place) => {
  expect(placeDropdown(from, room, 200)).toEqual(place);
});
