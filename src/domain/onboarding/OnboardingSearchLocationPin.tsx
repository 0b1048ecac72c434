import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Map pin above the question for a place. */
export function OnboardingSearchLocationPin() {
  const styles = useStyles();
  return (
    <Box aria-hidden cx={styles.root}>
      <Pin color="primary" cx={styles.pin} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  pin: { width: 64, height: 64 },
}));
