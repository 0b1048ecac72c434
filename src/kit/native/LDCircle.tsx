import { Box } from '@/kit/core/Box';
import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';

export interface LDCircleProps {
  /** The diameter. */
  size: number;
  color: NamedColor;
  baseTestID?: string;
}

export const LDCircle = ({ size, color, baseTestID }: LDCircleProps) => (
  <Box
    testId={baseTestID}
    cx={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: useTheme().palette.common[color],
    }}
  />
);
