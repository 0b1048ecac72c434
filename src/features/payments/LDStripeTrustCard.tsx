import { Box } from '@/kit/core/Box';
import { PaymentInfoDisclaimer } from '@/kit/core/payment/PaymentInfoDisclaimer';
import { PoweredByStripeDisclaimer } from '@/kit/core/payment/PoweredByStripeDisclaimer';
import { makeStyles } from '@/kit/core/theme/makeStyles';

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
