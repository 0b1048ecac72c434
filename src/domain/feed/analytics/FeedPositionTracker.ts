export type ScrollDirection = 'none' | 'up' | 'down';

interface VisibleRow {
  rowNumber: number;
  /** The feed index of the row's first tile. */
  leftIndex: number;
  rowLength: number;
}

export interface FeedPosition {
  topLeftIndex: number;
  bottomRightIndex: number;
}

/** Follows which part of a feed is on screen and where it is scrolled to. */
export class FeedPositionTracker {
  private rows: VisibleRow[] = [];
  private offset = 0;
  direction: ScrollDirection = 'none';

  /** Visible rows: they come into view at either end. */
  showRow(row: VisibleRow) {
    const first = this.rows.at(0);
    const last = this.rows.at(-1);
    if (!last || row.rowNumber > last.rowNumber) this.rows.push(row);
    else if (first && row.rowNumber < first.rowNumber) this.rows.unshift(row);
  }

  hideRow(rowNumber: number) {
    this.rows = this.rows.filter((row) => row.rowNumber !== rowNumber);
  }

  /** Scroll direction: answers the one before, if it has changed. */
  scrollTo(y: number): ScrollDirection | undefined {
    const before = this.direction;
    const delta = y - this.offset;
    this.offset = Math.max(0, y);
    if (y <= 0) this.direction = 'none';
    else if (delta !== 0) this.direction = delta < 0 ? 'up' : 'down';
    return this.direction === before ? undefined : before;
  }

  position(): FeedPosition {
    const first = this.rows.at(0);
    const last = this.rows.at(-1);
    return {
      topLeftIndex: first ? first.leftIndex : -1,
      bottomRightIndex: last ? last.leftIndex + last.rowLength - 1 : -1,
    };
  }
}
