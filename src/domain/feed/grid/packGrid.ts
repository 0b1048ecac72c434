/** What a grid needs to know of an entry to give it a place. */
export interface GridEntry {
  rowSpan?: number;
  colSpan?: number;
  /** The entry keeps its place in the order: nothing from below moves up past it. */
  noBackfill?: boolean;
  /** The height of an entry that fills its rows; 0 leaves it to the entry's content. */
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

/** Rows of the grid that belong together because a cell spans them; mostly a single one. */
export interface GridBand<T> {
  cells: GridCell<T>[];
  rowCount: number;
  /** Set for a band of one entry with a height of its own. */
  fullRowHeight?: number;
}

/** Gives every entry its cells, in order; smaller ones fill the gaps that larger ones leave. */
export function packGrid<T extends GridEntry>(data: readonly T[], columns: number): GridBand<T>[] {
  const bands: GridBand<T>[] = [];
  let open: Section<T> | undefined;
  for (const [index, item] of data.entries()) {
    const colSpan = Math.min(item.colSpan ?? 1, columns);
    const hasOwnRow = item.noBackfill || item.fullRowHeight !== undefined;
    if (hasOwnRow) {
      bands.push(...(open?.bands() ?? []));
      open = undefined;
      const cell = { item, index, row: 0, rowSpan: 1, col: 0, colSpan };
      bands.push({ cells: [cell], rowCount: 1, fullRowHeight: item.fullRowHeight });
      continue;
    }
    open ??= new Section(columns);
    open.add(item, index, item.rowSpan ?? 1, colSpan);
  }
  bands.push(...(open?.bands() ?? []));
  return bands;
}

/** Entries between two that have a row to themselves. */
class Section<T> {
  private readonly cells: GridCell<T>[] = [];
  /** The taken columns of each row. */
  private readonly taken: boolean[][] = [];
  /** No row above has a free column. */
  private firstOpenRow = 0;

  constructor(private readonly columns: number) {}

  add(item: T, index: number, rowSpan: number, colSpan: number) {
    for (let row = this.firstOpenRow; ; row++) {
      for (let col = 0; col + colSpan <= this.columns; col++) {
        if (!this.isFree(row, rowSpan, col, colSpan)) continue;
        this.take(row, rowSpan, col, colSpan);
        this.cells.push({ item, index, row, rowSpan, col, colSpan });
        return;
      }
    }
  }

  private rowAt(row: number) {
    this.taken[row] ??= Array.from({ length: this.columns }, () => false);
    return this.taken[row];
  }

  private isFree(row: number, rowSpan: number, col: number, colSpan: number) {
    for (let r = row; r < row + rowSpan; r++) {
      if (
        this.rowAt(r)
          .slice(col, col + colSpan)
          .includes(true)
      )
        return false;
    }
    return true;
  }

  private take(row: number, rowSpan: number, col: number, colSpan: number) {
    for (let r = row; r < row + rowSpan; r++) this.rowAt(r).fill(true, col, col + colSpan);
    while (this.taken[this.firstOpenRow]?.every(Boolean)) this.firstOpenRow++;
  }

  /** Cut where no cell reaches across. */
  bands(): GridBand<T>[] {
    const byRow = [...this.cells].sort((a, b) => a.row - b.row || a.col - b.col);
    const bands: GridBand<T>[] = [];
    let start = 0;
    let end = 0;
    for (const cell of byRow) {
      const band = bands.at(-1);
      if (!band || cell.row >= end) {
        start = cell.row;
        end = start + cell.rowSpan;
        bands.push({ cells: [{ ...cell, row: 0 }], rowCount: cell.rowSpan });
        continue;
      }
      end = Math.max(end, cell.row + cell.rowSpan);
      band.cells.push({ ...cell, row: cell.row - start });
      band.rowCount = end - start;
    }
    return bands;
  }
}
