import type { ComponentType } from 'react';
import { type Drawing, SvgIcon, type SvgIconProps } from './SvgIcon';

export type SvgIconComponent = ComponentType<SvgIconProps>;

export function createSvgIcon(drawing: Drawing, displayName: string): SvgIconComponent {
  const icon: SvgIconComponent = (props) => <SvgIcon {...props} drawing={drawing} />;
  icon.displayName = displayName;
  return icon;
}
