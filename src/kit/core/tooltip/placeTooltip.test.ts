import { placeTooltip } from './placeTooltip';

const room = { width: 390, height: 844, topBar: 40, bottomBar: 0 };
const bubble = { width: 200, height: 60 };
const at = (x: number, y: number) => ({ x, y, width: 16, height: 16 });

it.each([
  ['below an anchor in the upper half', at(187, 100), { x: 95, y: 124, isAbove: false, pointerX: 90 }],
  ['above one in the lower half', at(187, 600), { x: 95, y: 532, isAbove: true, pointerX: 90 }],
  ['away from the left side', at(20, 100), { x: 12, y: 124, isAbove: false, pointerX: 6 }],
  ['away from the right side', at(340, 100), { x: 178, y: 124, isAbove: false, pointerX: 160 }],
])('puts the bubble %s', (_what, anchor, place) => {
  expect(placeTooltip({ anchor, bubble, room, isCentred: true })).toEqual(place);
});

it.each([
  ['above', 'top', 100, true],
  ['below, as there is no room above', 'top', 100 - 1, false],
  ['below', 'bottom', 844 - 84, false],
  ['above, as there is no room below', 'bottom', 844 - 84 + 1, true],
] as const)('puts the bubble %s where the %s is asked for', (_place, side, y, isAbove) => {
  const between = { width: 390, height: 844 + 24, topBar: 32, bottomBar: 24 };
  expect(placeTooltip({ anchor: at(187, y), bubble, room: between, side, isCentred: true }).isAbove).toBe(
    isAbove,
  );
});

it('lets the bubble end past the anchor when asked to', () => {
  const { x, pointerX } = placeTooltip({ anchor: at(250, 100), bubble, room, isCentred: false });
  expect(x + bubble.width).toBe(250 + 16 + 32);
  expect(x + pointerX + 10).toBe(258);
});

it('moves to the right side, down and aside where it was told to', () => {
  const anchor = at(20, 100);
  const options = { anchor, bubble, room, isCentred: true };
  expect(placeTooltip({ ...options, tryAlignEnd: true }).x + bubble.width).toBe(390 - 12);
  expect(placeTooltip({ ...options, safeAreaTop: 200, xOffset: 5, yOffset: 3 })).toMatchObject({
    x: 17,
    y: 203,
    // It still points at its anchor.
    pointerX: 1,
  });
});

it('keeps the bubble below the phone’s status bar, and follows a turned screen', () => {
  const turned = { width: 844, height: 200, topBar: 40, bottomBar: 0 };
  const place = placeTooltip({ anchor: at(600, 110), bubble, room: turned, isCentred: true });
  expect(place).toMatchObject({ x: 508, y: 42, isAbove: true });
  expect(placeTooltip({ anchor: at(600, 104), bubble, room: turned, isCentred: true }).y).toBe(40);
});
