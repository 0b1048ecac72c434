import { unstable_createElement as createElement } from 'react-native-web';
import { makeStyles } from '../theme/makeStyles';
import type { SvgProps } from './Svg';

export function Svg({ width, height, color, title, cx, testId, ...props }: SvgProps) {
  const styles = useStyles();
  return createElement('svg', {
    ...props,
    ...(title ? { role: 'img', 'aria-label': title } : { 'aria-hidden': true }),
    style: [styles.root, { width, height, color }, cx],
    testID: testId,
  });
}

/** Shapes without a colour of their own take the drawing's, whether a prop or a style has set it. */
const useStyles = makeStyles(() => ({ root: { flexShrink: 0, fill: 'currentColor' } }));
