import type { PropsWithChildren } from 'react';
import { Box } from '@/kit/core/Box';
import { useTheme } from '@/kit/core/theme/useTheme';

interface LDFeedItemBorderProps extends PropsWithChildren {
  leftBorder?: boolean;
  rightBorder?: boolean;
  topBorder?: boolean;
  bottomBorder?: boolean;
  borderWidth?: number;
}

/** Borders of a tile: a hairline along the sides that aren't turned off. */
export function LDFeedItemBorder({
  leftBorder = true,
  rightBorder = true,
  topBorder = true,
  bottomBorder = true,
  borderWidth = 1,
  children,
}: LDFeedItemBorderProps) {
  const { palette } = useTheme();
  const width = (isDrawn: boolean) => (isDrawn ? borderWidth : 0);
  return (
    <Box
      cx={{
        width: '100%',
        height: '100%',
        borderColor: palette.common.limestone,
        borderLeftWidth: width(leftBorder),
        borderRightWidth: width(rightBorder),
        borderTopWidth: width(topBorder),
        borderBottomWidth: width(bottomBorder),
      }}
    >
      {children}
    </Box>
  );
}
