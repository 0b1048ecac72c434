import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { DialogCard } from '@/kit/core/dialog/DialogCard';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** A card over the darkened screen. Whoever shows it closes it, also when the back key is pressed. */
export function LDDialog({ testId, children }: { testId?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Box cx={styles.scrim}>
      <DialogCard role="dialog" aria-modal accessibilityViewIsModal testId={testId}>
        {children}
      </DialogCard>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(2),
    backgroundColor: palette.background.overlay,
  },
}));
