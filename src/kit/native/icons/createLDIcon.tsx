import type { ComponentType } from 'react';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';

export interface IconSize {
  width: number;
  height: number;
}

export interface LocalSVGProps extends IconSize {
  /** The colour of shapes without a colour of their own. */
  tintColor?: string;
  title?: string;
}

/** An icon as the library's components take it. A copy with another `size` is drawn at that size. */
export interface LocalSVGSource {
  SVG: ComponentType<LocalSVGProps>;
  size: IconSize;
}

export const createLDIcon = (Icon: SvgIconComponent, width = 24, height = width): LocalSVGSource => ({
  SVG: ({ tintColor, title, width: drawnWidth, height: drawnHeight }) => (
    <Icon htmlColor={tintColor} titleAccess={title} cx={{ width: drawnWidth, height: drawnHeight }} />
  ),
  size: { width, height },
});

export const resizeIcon = ({ SVG }: LocalSVGSource, width: number, height = width): LocalSVGSource => ({
  SVG,
  size: { width, height },
});
