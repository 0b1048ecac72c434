import type { ComponentType } from 'react';
import { type Drawing, SvgIcon, type SvgIconProps } from './SvgIcon';

export type SvgIconComponent = ComponentType<SvgIconProps>;

/** The grid belongs to the drawing, so callers can't crop it by naming another one. */
export function createSvgIcon(
  drawing: Drawing,
  displayName: string,
  viewBox = '0 0 24 24',
): SvgIconComponent {
  const icon: SvgIconComponent = (props) => <SvgIcon {...props} drawing={drawing} viewBox={viewBox} />;
  icon.displayName = displayName;
  return icon;
}
