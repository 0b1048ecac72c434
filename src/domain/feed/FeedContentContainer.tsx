import { Box, type BoxProps } from '@/kit/core/Box';

/** Header and grid of a feed. What leaves upwards doesn't cross the phone's status bar. */
export const FeedContentContainer = ({ cx, ...props }: BoxProps) => (
  <Box {...props} cx={[{ flex: 1, overflow: 'hidden' }, cx]} />
);
