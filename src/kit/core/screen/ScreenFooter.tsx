import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';

export interface ScreenFooterProps extends BoxProps {
  gutter?: boolean;
  topBorder?: boolean;
  /** For screens and sheets that reach down to the phone's edge. */
  bottomInset?: boolean;
}

/** The bar below a screen's content, for its main button. */
export function ScreenFooter({ gutter, topBorder, bottomInset, cx, ...props }: ScreenFooterProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      {...props}
      cx={[
        gutter && styles.gutter,
        topBorder && styles.topBorder,
        // Phones without a bar at their edge have no inset: the button keeps its distance there.
        bottomInset && { paddingBottom: Math.max(bottom, gutter ? spacing(1) : 0) },
        cx,
      ]}
    />
  );
}

const useStyles = makeStyles(({ spacing, palette }) => ({
  gutter: { paddingHorizontal: spacing(2), paddingVertical: spacing(1) },
  topBorder: { borderTopWidth: 1, borderColor: palette.divider },
}));
