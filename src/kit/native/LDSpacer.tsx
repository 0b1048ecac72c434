import { Box } from '@/kit/core/Box';
import { baseMargin } from './theme/useMargin';

export interface LDSpacerProps {
  /** Direction of the surrounding box. */
  direction: 'row' | 'column';
  sizeStep: number;
}

/** A gap of so many base margins. */
export const LDSpacer = ({ direction, sizeStep }: LDSpacerProps) => (
  <Box cx={{ [direction === 'row' ? 'width' : 'height']: sizeStep * baseMargin }} />
);

/** A gap that takes all the room left and so pushes what follows to the end. */
export const LDSpacerFlex = () => <Box cx={{ flexGrow: 1 }} />;
