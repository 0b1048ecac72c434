import { type ComponentType, isValidElement, type ReactElement } from 'react';
import { Path } from '../svg/elements';
import { Svg, type SvgProps } from '../svg/Svg';
import type { Theme } from '../theme/theme';
import { useTheme } from '../theme/useTheme';

export interface SvgIconProps extends Pick<SvgProps, 'cx' | 'testId' | 'ref'> {
  fontSize?: 'small' | 'default' | 'large';
  color?: 'primary' | 'secondary' | 'error' | 'info' | 'inherit';
  htmlColor?: string;
  /** The icon's name for screen readers; leave it out where a text beside it says the same. */
  titleAccess?: string;
}

/** A path text on the 24-unit grid, the elements of a drawing, or a component that draws them. */
export type Drawing = string | ReactElement | ComponentType;

const inks = ({ palette: { text } }: Theme) => ({
  primary: text.link,
  secondary: text.secondary,
  error: text.error,
  info: text.info,
  inherit: undefined,
});

const sizes = { small: 20, default: 24, large: 40 };

export const getIconColor = (theme: Theme, color?: string | null) => color || theme.palette.text.primary;

export function SvgIcon({
  drawing,
  fontSize = 'default',
  color = 'inherit',
  htmlColor,
  titleAccess,
  viewBox,
  ...props
}: SvgIconProps & { drawing: Drawing; viewBox: string }) {
  const theme = useTheme();
  return (
    <Svg
      {...props}
      viewBox={viewBox}
      width={sizes[fontSize]}
      height={sizes[fontSize]}
      color={getIconColor(theme, htmlColor ?? inks(theme)[color])}
      title={titleAccess}
    >
      <Shapes drawing={drawing} />
    </Svg>
  );
}

function Shapes({ drawing: Drawing }: { drawing: Drawing }) {
  if (typeof Drawing === 'string') return <Path d={Drawing} />;
  return isValidElement(Drawing) ? Drawing : <Drawing />;
}
