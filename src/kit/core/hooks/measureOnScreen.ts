import type { View } from 'react-native';

/** In the coordinates of what lies over the whole app, such as an `Overlay`. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** In place of `measureInWindow`, which leaves Android's status bar out, but not for what stands in a dialog. */
export const measureOnScreen = (element: Pick<View, 'measure'>, report: (frame: Frame) => void): void =>
  element.measure((_left, _top, width, height, x, y) => report({ x, y, width, height }));
