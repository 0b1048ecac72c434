/** What a grid needs to know of an entry to give it a place; without it an entry is one tile. */
export interface GridEntry {
  rowSpan?: number;
  colSpan?: number;
  /** Keeps its place in the order: it doesn't move up into a gap, and nothing after it moves up past it. */
  noBackfill?: boolean;
  /** The height of an entry that fills its row; 0 leaves it to the entry's content. */
  fullRowHeight?: number;
}

export interface GridCell<T> {
  item: T;
  /** The place of the item in the data. */
  index: number;
  row: number;
  rowSpan: number;
  col: number;
  colSpan: number;
}

/** Rows that belong together because a cell spans them; mostly a single one. */
export interface GridBand<T> {
  cells: GridCell<T>[];
  rowCount: number;
}

/**
 * Packs the same list again as it grows. Bands that haven't changed are the same records as before, so that a new
 * page draws only its own rows.
 */
export function createGridPacker<T extends GridEntry>() {
  let known: GridBand<T>[] = [];
  return (data: readonly T[], columns: number) => {
    known = packGrid(data, columns).map((band, index) => {
      const before = known[index];
      return before && isSameBand(before, band) ? before : band;
    });
    return known;
  };
}

const isSameBand = <T>(a: GridBand<T>, b: GridBand<T>) =>
  a.cells.length === b.cells.length && a.cells.every((cell, index) => isSameCell(cell, b.cells[index]));

const isSameCell = <T>(a: GridCell<T>, b: GridCell<T> | undefined) =>
  a.item === b?.item && a.index === b.index && a.row === b.row && a.col === b.col && a.colSpan === b.colSpan;

/** Gives every entry its place, in order. Small entries fill the gaps that a large one before them has left. */
export function packGrid<T extends GridEntry>(data: readonly T[], columns: number): GridBand<T>[] {
  const taken: boolean[][] = [];
  let firstOpenRow = 0;

  const isFree = (row: number, rowSpan: number, col: number, colSpan: number) =>
    taken.slice(row, row + rowSpan).every((cells) => !cells.slice(col, col + colSpan).includes(true));

  const findPlace = (rowSpan: number, colSpan: number) => {
    for (let row = firstOpenRow; ; row++) {
      for (let col = 0; col + colSpan <= columns; col++) {
        if (isFree(row, rowSpan, col, colSpan)) return { row, col };
      }
    }
  };

  const take = (row: number, rowSpan: number, col: number, colSpan: number) => {
    while (taken.length < row + rowSpan) taken.push(Array.from({ length: columns }, () => false));
    for (const cells of taken.slice(row, row + rowSpan)) cells.fill(true, col, col + colSpan);
    while (taken[firstOpenRow]?.every(Boolean)) firstOpenRow++;
  };

  const cells = data.map((item, index): GridCell<T> => {
    const rowSpan = item.rowSpan ?? 1;
    const colSpan = Math.min(item.colSpan ?? 1, columns);
    if (item.noBackfill) firstOpenRow = taken.length;
    const { row, col } = findPlace(rowSpan, colSpan);
    take(row, rowSpan, col, colSpan);
    return { item, index, row, rowSpan, col, colSpan };
  });
  return cutIntoBands(cells);
}

/** Cuts the grid into bands where no cell reaches across. */
function cutIntoBands<T>(cells: readonly GridCell<T>[]): GridBand<T>[] {
  const bands: GridBand<T>[] = [];
  let start = 0;
  for (const cell of [...cells].sort((a, b) => a.row - b.row || a.col - b.col)) {
    const open = bands.at(-1);
    if (open && cell.row < start + open.rowCount) {
      open.cells.push({ ...cell, row: cell.row - start });
      open.rowCount = Math.max(open.rowCount, cell.row + cell.rowSpan - start);
    } else {
      start = cell.row;
      bands.push({ cells: [{ ...cell, row: 0 }], rowCount: cell.rowSpan });
    }
  }
  return bands;
}
