import { processColor } from 'react-native';

/** What the stack asks of the package `color`, which would bring every colour space along. */
export default (text) => {
  const [opacity, ...rgb] = [24, 16, 8, 0].map((shift) => (processColor(text) >>> shift) & 255);
  return { alpha: (value) => (value === undefined ? opacity / 255 : `rgba(${rgb.join()},${value})`) };
};
