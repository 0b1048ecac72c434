import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { Text } from './Text';
import { makeStyles } from './theme/makeStyles';

/** A plain table: `TableRow`s of `TableCell`s in a `TableHead` and a `TableBody`. */
export const Table = (props: BoxProps) => <Box role="table" {...props} />;

export const TableHead = (props: BoxProps) => <Box role="rowgroup" {...props} />;

export const TableBody = (props: BoxProps) => <Box role="rowgroup" {...props} />;

export function TableRow({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box role="row" {...props} cx={[styles.row, cx]} />;
}

export interface TableCellProps extends Omit<BoxProps, 'role'> {
  /** "th" heads a column, or with a `scope` its row. */
  component?: 'td' | 'th';
  scope?: 'row' | 'col';
  children: ReactNode;
}

export function TableCell({ component = 'td', scope = 'col', cx, children, ...props }: TableCellProps) {
  const styles = useStyles();
  const heading = scope === 'row' ? 'rowheader' : 'columnheader';
  const isHeading = component === 'th';
  return (
    <Box {...props} role={isHeading ? heading : 'cell'} cx={[styles.cell, cx]}>
      <Text variant={isHeading ? 'secondaryBody1' : 'secondaryBody2'}>{children}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.divider },
  cell: { flex: 1, padding: spacing(1) },
}));
