/** The browser draws vectors itself: no component stands between React and its elements. */
export const Path = 'path';
export const G = 'g';
export const Rect = 'rect';
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const Line = 'line';
export const Defs = 'defs';
export const Mask = 'mask';
export const Use = 'use';
export const ClipPath = 'clipPath';
export const LinearGradient = 'linearGradient';
export const Stop = 'stop';
export const SvgText = 'text';
