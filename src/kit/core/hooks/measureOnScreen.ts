import type { ViewInstance } from 'react-native';

/** Place and size in the coordinates of what lies over the whole app, such as an `Overlay`. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Measures an element on screen. In browsers `measure` ignores transforms, such as that of a sheet. */
export const measureOnScreen = (
  element: Pick<ViewInstance, 'measureInWindow'>,
  report: (frame: Frame) => void,
): void => element.measureInWindow((x, y, width, height) => report({ x, y, width, height }));
