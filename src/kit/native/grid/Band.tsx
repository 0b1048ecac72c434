import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import type { GridBand, GridCell, GridEntry } from './packGrid';

interface BandProps<T extends GridEntry> {
  band: GridBand<T>;
  columns: number;
  rowHeight: number;
  gutter: number;
  renderCell: (cell: GridCell<T>) => ReactNode;
}

/** One row of a grid, or several that a tile spans: each cell at its place in them. */
export function Band<T extends GridEntry>({
  band: { cells, rowCount },
  columns,
  rowHeight,
  gutter,
  renderCell,
}: BandProps<T>) {
  const [first] = cells;
  if (first && first.colSpan === columns && first.item.fullRowHeight !== undefined) {
    return <Box cx={{ height: first.item.fullRowHeight || undefined }}>{renderCell(first)}</Box>;
  }
  const ownHeights = cells.map(({ item }) => item.fullRowHeight ?? 0);
  return (
    <Box cx={{ height: Math.max(rowCount * rowHeight, ...ownHeights) }}>
      {cells.map((cell) => (
        <Box
          // Keyed by place, not by entry: a recycled row keeps its tiles and only hands them other entries.
          key={`${cell.row}:${cell.col}`}
          cx={{
            position: 'absolute',
            top: cell.row * rowHeight,
            left: `${(cell.col / columns) * 100}%`,
            width: `${(cell.colSpan / columns) * 100}%`,
            height: cell.rowSpan * rowHeight,
            padding: gutter / 2,
          }}
        >
          {renderCell(cell)}
        </Box>
      ))}
    </Box>
  );
}
