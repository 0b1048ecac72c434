/** The gradient of the header reaches behind the upper half of the first row. */
export const VERTICALS_GRID_ITEM_HEIGHT = 72;

export const GRID_MARGIN = 16;
export const GRID_GAP = 8;

const MOST_IN_ONE_ROW = 4;
const MOST_ROWS = 2;

/** Earlier rows hold the larger share. */
export function splitIntoRows<Entry>(entries: readonly Entry[], numberOfRows: number): Entry[][] {
  const perRow = entries.length / numberOfRows;
  return Array.from({ length: numberOfRows }, (_, row) =>
    entries.filter((_entry, index) => Math.floor(index / perRow) === row),
  );
}

/** The tiles of the first row fill the window, and those below are as wide. */
export function getVerticalsGridLayout(windowWidth: number, count: number) {
  const numberOfRows = count > MOST_IN_ONE_ROW ? MOST_ROWS : 1;
  const columns = Math.ceil(count / numberOfRows);
  const gridItemWidth = (windowWidth - 2 * GRID_MARGIN - (columns - 1) * GRID_GAP) / columns;
  return { gridItemWidth, numberOfRows };
}

/** With nothing but things for sale there is nothing to choose between, and no grid. */
export function getVerticalsGridHeight(count: number): number {
  if (count < 2) return 0;
  const { numberOfRows } = getVerticalsGridLayout(0, count);
  return numberOfRows * (VERTICALS_GRID_ITEM_HEIGHT + GRID_GAP);
}
