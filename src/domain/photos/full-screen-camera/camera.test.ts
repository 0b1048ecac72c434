import { placeWindow, squareInWindow } from './overlayWindow';
import { emptyTiles, measureTiles } from './previewTiles';

const kinds = (photos: number, limit?: number) =>
  emptyTiles({ photos, limit, displayCount: 5, isNextHighlighted: true }).map(({ id }) => id.split('-')[0]);

it.each([
  [0, 5, ['active', 'placeholder', 'placeholder', 'placeholder', 'placeholder']],
  [3, 5, ['active', 'placeholder']],
  [4, 5, ['active']],
  [4, undefined, ['active', 'placeholder']],
  [5, 5, []],
  [5, 10, ['active', 'placeholder']],
  [9, 10, ['active']],
])('shows where the next photos go: %p of %p', (photos, limit, tiles) => {
  expect(kinds(photos, limit)).toEqual(tiles);
});

it.each([
  [360, 62.4, 8],
  [500, 64, 74],
])('shows five tiles in the middle of a window of %p', (width, side, inset) => {
  const tiles = measureTiles(width);
  expect(tiles.side).toBeCloseTo(side);
  expect(tiles.inset).toBeCloseTo(inset);
});

it.each([
  [844, 312],
  [640, 188],
])('makes the square large on a screen of %p, if need be below the buttons', (height, size) => {
  const bars = { header: 100, footer: 400, buttons: 80 };
  expect(placeWindow({ width: 360, height }, bars)).toMatchObject({ y: 116, size });
});

it('cuts what the window showed, whichever way the photo fills the view', () => {
  const view = placeWindow({ width: 400, height: 800 }, { header: 100, footer: 300, buttons: 80 });
  expect(view).toMatchObject({ x: 16, y: 116, size: 368 });
  // As high as the view: its sides are out of sight.
  expect(squareInWindow({ width: 1600, height: 1600 }, view)).toEqual({
    x: 432,
    y: 232,
    width: 736,
    height: 736,
  });
  // As wide as the view.
  expect(squareInWindow({ width: 400, height: 1000 }, view)).toEqual({
    x: 16,
    y: 216,
    width: 368,
    height: 368,
  });
});
