import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';

/** The surface of a dialog. It grows no higher than the screen. */
export function DialogCard({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box role="alertdialog" {...props} cx={[styles.root, cx]} />;
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
    backgroundColor: palette.background.paper,
  },
}));
