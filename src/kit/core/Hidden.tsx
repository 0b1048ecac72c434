import { Box, type BoxProps } from './Box';

/** Content for screen readers only. */
export const Hidden = ({ cx, ...props }: BoxProps) => (
  <Box {...props} cx={[{ position: 'absolute', width: 1, height: 1, overflow: 'hidden' }, cx]} />
);
