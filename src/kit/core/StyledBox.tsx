import type { ViewStyle } from 'react-native';
import { Box, type BoxProps } from './Box';

export type StyledBoxProps = BoxProps & Pick<ViewStyle, 'width' | 'height' | 'position'>;

/** A box of a size that its caller works out. */
export const StyledBox = ({ width, height, position, cx, ...props }: StyledBoxProps) => (
  <Box {...props} cx={[{ width, height, position }, cx]} />
);
