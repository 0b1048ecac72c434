/** The gradient of the header reaches behind the upper half of the first row. */
export const VERTICALS_GRID_ITEM_HEIGHT = 72;

export const GRID_MARGIN = 16;
export const GRID_GAP = 8;

const MOST_ROWS = 2;
/** Tiles hold an icon, and a name in two lines below it. */
const ICON_HEIGHT = 36;
const LINE_HEIGHT = 16;

/** Large letters need wider tiles, or all names end after their first syllable. */
function getMostInOneRow(fontScale: number) {
  if (fontScale > 1.7) return 2;
  return fontScale > 1.2 ? 3 : 4;
}

/** Splits the tiles into rows, of which earlier ones hold the larger share. */
export function splitIntoRows<Entry>(entries: readonly Entry[], numberOfRows: number): Entry[][] {
  const perRow = entries.length / numberOfRows;
  return Array.from({ length: numberOfRows }, (_, row) =>
    entries.filter((_entry, index) => Math.floor(index / perRow) === row),
  );
}

interface GridWindow {
  width: number;
  /** How much larger than usual people want their letters. */
  fontScale: number;
}

/** The tiles of the first row fill the window, and those below are as wide. */
export function getVerticalsGridLayout({ width, fontScale }: GridWindow, count: number) {
  const mostInOneRow = getMostInOneRow(fontScale);
  const rows = Math.ceil(count / mostInOneRow);
  const numberOfRows = mostInOneRow === 4 ? Math.min(MOST_ROWS, rows) : rows;
  const columns = Math.ceil(count / numberOfRows);
  return {
    numberOfRows,
    gridItemWidth: (width - 2 * GRID_MARGIN - (columns - 1) * GRID_GAP) / columns,
    gridItemHeight: Math.max(VERTICALS_GRID_ITEM_HEIGHT, ICON_HEIGHT + 2 * LINE_HEIGHT * fontScale),
  };
}

/** With nothing but things for sale there is nothing to choose between, and no grid. */
export function getVerticalsGridHeight(window: GridWindow, count: number): number {
  if (count < 2) return 0;
  const { numberOfRows, gridItemHeight } = getVerticalsGridLayout(window, count);
  return numberOfRows * (gridItemHeight + GRID_GAP);
}
