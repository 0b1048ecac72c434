import type { View } from 'react-native';
import type { Frame } from './measureOnScreen';

/** In a browser `measure` doesn't know what has been moved by a transform, such as a sheet. */
export const measureOnScreen = (
  element: Pick<View, 'measureInWindow'>,
  report: (frame: Frame) => void,
): void => element.measureInWindow((x, y, width, height) => report({ x, y, width, height }));
