import { useContext } from 'react';
import { Box, type BoxProps } from '../Box';
import { ListHeightContext } from './ListHeightContext';

export interface ListEmptyWrapperProps extends BoxProps {
  /** A share of the list's visible height. */
  height?: `${number}%`;
}

/** Centres what a list without rows shows. */
export function ListEmptyWrapper({ height = '100%', cx, ...props }: ListEmptyWrapperProps) {
  const minHeight = (useContext(ListHeightContext) * Number.parseFloat(height)) / 100;
  return <Box {...props} cx={[{ minHeight, justifyContent: 'center' }, cx]} />;
}
