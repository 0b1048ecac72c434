import { useIntl } from 'react-intl';
import { Hidden } from '../Hidden';
import { Table, TableBody, TableCell, TableHead, TableRow } from '../Table';
import type { ChartPoint } from './chartPoint';

interface ChartTableProps {
  data: readonly ChartPoint[];
  caption: string;
  xHeading: string;
  yHeadings: readonly string[];
}

/** The numbers of a chart for those who can't see it. */
export function ChartTable({ data, caption, xHeading, yHeadings }: ChartTableProps) {
  const { formatDate } = useIntl();
  return (
    <Hidden>
      <Table aria-label={caption}>
        <TableHead>
          <TableRow>
            {[xHeading, ...yHeadings].map((heading) => (
              <TableCell key={heading} component="th">
                {heading}
              </TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          {data.map(({ xCoordinate, yCoordinates }) => (
            <TableRow key={String(xCoordinate)}>
              <TableCell component="th" scope="row">
                {xCoordinate instanceof Date ? formatDate(xCoordinate) : xCoordinate}
              </TableCell>
              {yCoordinates.map((value, series) => (
                <TableCell key={yHeadings[series] ?? series}>{value}</TableCell>
              ))}
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </Hidden>
  );
}
