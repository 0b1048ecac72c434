import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { PoweredByStripe } from '@/kit/core/icons/PoweredByStripe';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { paymentDisclaimerMessages as messages } from './paymentDisclaimers.messages';

const LOGO_ON_LIGHT = '#A0A3B7';

/** Names the company that handles payment details for us. */
export function PoweredByStripeDisclaimer({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { type, common } = useTheme().palette;
  return (
    <Box testId={testId} cx={styles.root}>
      <PoweredByStripe
        titleAccess="Powered by Stripe"
        htmlColor={type === 'dark' ? common.black : LOGO_ON_LIGHT}
        cx={styles.logo}
      />
      <Text variant="tertiaryBody2" color="secondary">
        {formatMessage(messages.poweredByStripe)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), maxWidth: '100%' },
  logo: { width: 100, height: 22 },
}));
