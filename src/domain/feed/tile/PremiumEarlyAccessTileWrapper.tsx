import { Box } from '@/kit/core/Box';
import { EarlyAccessOutlined } from '@/kit/core/icons/EarlyAccessOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PremiumEarlyAccessTileWrapperProps {
  /** Shift from the left edge of the photo, in spacing units. */
  shiftRight?: number;
}

/** Marks a listing that premium members see before all others. */
export function PremiumEarlyAccessTileWrapper({ shiftRight = 0.5 }: PremiumEarlyAccessTileWrapperProps) {
  const styles = useStyles({ shiftRight });
  return (
    <Box cx={styles.root} testId="PremiumEarlyAccessTileWrapper">
      <EarlyAccessOutlined cx={styles.icon} />
    </Box>
  );
}

const useStyles = makeStyles<'root' | 'icon', { shiftRight: number }>(({ palette: { common }, spacing }) => ({
  root: {
    position: 'absolute',
    top: spacing(0.5),
    left: ({ shiftRight }) => spacing(shiftRight),
    width: spacing(2.75),
    height: spacing(2.75),
    borderRadius: spacing(1.375),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: common.premiumButton,
  },
  icon: { width: 18, height: 18, color: common.alwaysLight },
}));
