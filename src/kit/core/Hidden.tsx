import { Box, type BoxProps } from './Box';

/** Style of what only screen readers find. */
export const outOfSight = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } as const;

/** Content for screen readers only. */
export const Hidden = ({ cx, ...props }: BoxProps) => <Box {...props} cx={[outOfSight, cx]} />;
