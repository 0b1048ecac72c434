import type { ViewInstance } from 'react-native';

/** Place and size in the coordinates of what lies over the whole app, such as an `Overlay`. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Measures an element on screen. `measureInWindow` leaves out Android's status bar, except in dialogs. */
export const measureOnScreen = (
  element: Pick<ViewInstance, 'measure'>,
  report: (frame: Frame) => void,
): void => element.measure((_left, _top, width, height, x, y) => report({ x, y, width, height }));
