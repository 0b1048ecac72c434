import { Children, Fragment, type ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { LDSeparator } from '../LDSeparator';
import { baseMargin } from '../theme/useMargin';

interface LDFlexibleRowContainerProps {
  /** What draws nothing gets no separator. */
  children: ReactNode;
  /** The separators reach from edge to edge. */
  extendMargin?: boolean;
  skipFirstSeparator?: boolean;
}

/** Rows with a line above, between and below them. */
export function LDFlexibleRowContainer({
  children,
  extendMargin = false,
  skipFirstSeparator = false,
}: LDFlexibleRowContainerProps) {
  const separator = (
    <Box cx={{ paddingHorizontal: extendMargin ? 0 : 4 * baseMargin }}>
      <LDSeparator />
    </Box>
  );
  return (
    <Box>
      {!skipFirstSeparator && separator}
      {Children.map(Children.toArray(children), (row) => (
        <Fragment>
          {row}
          {separator}
        </Fragment>
      ))}
    </Box>
  );
}
