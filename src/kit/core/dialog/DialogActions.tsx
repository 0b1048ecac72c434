import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';

export interface DialogActionsProps extends BoxProps {
  /** Puts the buttons side by side without a gap. */
  disableSpacing?: boolean;
}

/** The buttons at the foot of a dialog. */
export function DialogActions({ disableSpacing = false, cx, ...props }: DialogActionsProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles.root, !disableSpacing && styles.spaced, cx]} />;
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Buttons end at the dialog's lower edge, however high it is. */
  root: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 'auto', padding: spacing(2) },
  spaced: { gap: spacing(1) },
}));
