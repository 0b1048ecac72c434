import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';

export const cornerRadii = { small: 4, large: 8, circle: 1000 };
const widths = { none: 0, light: 1, heavy: 2 };

export type CornerRadius = keyof typeof cornerRadii;

export interface LDBorderProps extends LDLayoutContainerProps {
  cornerRadius?: CornerRadius;
  color?: NamedColor;
  lineWeight?: keyof typeof widths;
  borderType?: 'solid' | 'dashed';
  /** A side is drawn unless its flag is false. */
  borderTop?: boolean;
  borderBottom?: boolean;
  borderLeft?: boolean;
  borderRight?: boolean;
  /** Clips the children to the rounded outline. */
  hidden?: boolean;
}

export function LDBorder({
  cornerRadius,
  color = 'limestone',
  lineWeight = 'light',
  borderType = 'solid',
  borderTop = true,
  borderBottom = true,
  borderLeft = true,
  borderRight = true,
  hidden = false,
  overflow,
  ...props
}: LDBorderProps) {
  const { palette } = useTheme();
  const width = widths[lineWeight];
  return (
    <LDFlex
      {...props}
      overflow={hidden ? 'hidden' : overflow}
      cx={{
        borderRadius: cornerRadius && cornerRadii[cornerRadius],
        borderColor: palette.common[color],
        borderStyle: borderType,
        borderTopWidth: borderTop ? width : 0,
        borderBottomWidth: borderBottom ? width : 0,
        borderLeftWidth: borderLeft ? width : 0,
        borderRightWidth: borderRight ? width : 0,
      }}
    />
  );
}
