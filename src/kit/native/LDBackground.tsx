import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { type BackgroundType, useColorForBackgroundColor } from './theme/backgroundColors';

/** Colours the box whose first child it is. */
export const LDBackground = ({ type = 'primary' }: { type?: BackgroundType }) => (
  <Box
    cx={{
      position: 'absolute',
      inset: 0,
      pointerEvents: 'none',
      backgroundColor: useColorForBackgroundColor(type),
    }}
  />
);

export interface LDBackgroundContainerProps {
  type?: BackgroundType;
  borderRadius?: number;
  testID?: string;
  children?: ReactNode;
}

export const LDBackgroundContainer = ({
  type = 'primary',
  borderRadius,
  testID,
  children,
}: LDBackgroundContainerProps) => (
  <Box testId={testID} cx={{ borderRadius, backgroundColor: useColorForBackgroundColor(type) }}>
    {children}
  </Box>
);
