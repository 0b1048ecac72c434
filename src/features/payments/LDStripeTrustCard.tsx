import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PaymentInfoDisclaimer } from '@/kit/features/payment/PaymentInfoDisclaimer';
import { PoweredByStripeDisclaimer } from '@/kit/features/payment/PoweredByStripeDisclaimer';

/** Tells people who type in payment details who sees them. */
export function LDStripeTrustCard() {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <PaymentInfoDisclaimer />
      <PoweredByStripeDisclaimer />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: spacing(2),
    rowGap: spacing(1),
  },
}));
