import { StatusBar, type View } from 'react-native';

/** In the coordinates of what lies over the whole app, such as an `Overlay`. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Android leaves the status bar out of an element's place, though the app reaches below it. */
const top = StatusBar.currentHeight ?? 0;

export const measureOnScreen = (
  element: Pick<View, 'measureInWindow'>,
  report: (frame: Frame) => void,
): void => element.measureInWindow((x, y, width, height) => report({ x, y: y + top, width, height }));
