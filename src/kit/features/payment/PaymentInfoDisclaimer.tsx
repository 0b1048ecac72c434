import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { LockCheck } from '@/kit/core/icons/LockCheck';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { paymentDisclaimerMessages as messages } from './paymentDisclaimers.messages';

/** Stands under forms for payment details. */
export function PaymentInfoDisclaimer({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box testId={testId} cx={styles.root}>
      <LockCheck cx={styles.icon} />
      <Text variant="secondaryBody2" color="secondary" cx={styles.text}>
        {formatMessage(messages.privateInfo)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), maxWidth: '100%' },
  icon: { color: palette.common.larchYellow },
  text: { flexShrink: 1 },
}));
