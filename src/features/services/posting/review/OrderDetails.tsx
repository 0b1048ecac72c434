import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postServicePurchaseMessages as messages } from './review.messages';
import type { ServicePostReview } from './useServicePostReview';

const SUMS = ['subtotal', 'salesTax', 'total'] as const;

/** Price of the service's post, and how long it stays. */
export function OrderDetails({ displayOrderDetails, purchaseConfirmation }: ServicePostReview) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { postDuration: duration, expirationDate: date, paymentBreakdown } = purchaseConfirmation ?? {};
  return (
    <Box cx={styles.root}>
      {displayOrderDetails?.details?.map(({ label, displayValue, strikeThroughValue }) => (
        <Box key={label} cx={styles.row}>
          <Text cx={styles.label}>{label}</Text>
          {strikeThroughValue ? (
            <Text color="secondary" cx={styles.former}>
              {strikeThroughValue}
            </Text>
          ) : null}
          <Text variant="primaryBody1">{displayValue}</Text>
        </Box>
      ))}
      {paymentBreakdown?.total?.value
        ? SUMS.map((sum) => (
            <Box key={sum} cx={styles.row}>
              <Text cx={styles.label}>{formatMessage(messages[sum])}</Text>
              <Text variant="primaryBody1">
                {formatMoney(paymentBreakdown[sum]?.value, MoneyTrimType.TwoDecimals)}
              </Text>
            </Box>
          ))
        : null}
      {duration && date ? (
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.listedUntil, { duration, date })}
        </Text>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  label: { flex: 1 },
  former: { textDecorationLine: 'line-through' },
}));
