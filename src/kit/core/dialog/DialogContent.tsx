import { ScrollView } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';

export interface DialogContentProps extends BoxProps {
  /** Scrolls: for content that is higher than a small phone. */
  scrollable?: boolean;
}

/** The body of a dialog. */
export function DialogContent({ scrollable = false, cx, ...props }: DialogContentProps) {
  const styles = useStyles();
  const content = <Box {...props} cx={[styles.content, cx]} />;
  if (!scrollable) return content;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroller}>
      {content}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** The scrolling part is no higher than its content; the head and the buttons keep their places. */
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { flexShrink: 1, gap: spacing(2), padding: spacing(2) },
}));
