import type { ViewInstance } from 'react-native';
import type { Frame } from './measureOnScreen';

/** Measures an element on screen. In browsers `measure` ignores transforms, such as that of a sheet. */
export const measureOnScreen = (
  element: Pick<ViewInstance, 'measureInWindow'>,
  report: (frame: Frame) => void,
): void => element.measureInWindow((x, y, width, height) => report({ x, y, width, height }));
