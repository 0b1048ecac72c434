import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** A card over the darkened screen. Whoever shows it closes it, also when the back key is pressed. */
export function LDDialog({ testId, children }: { testId?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Box cx={styles.scrim}>
      <Box role="dialog" aria-modal accessibilityViewIsModal testId={testId} cx={styles.card}>
        {children}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(2),
    backgroundColor: palette.background.overlay,
  },
  card: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '100%',
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
    backgroundColor: palette.background.default,
  },
}));
