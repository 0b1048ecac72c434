import { useIntl } from 'react-intl';
import { readDay } from '@/config/format/readDay';
import { Box } from '@/kit/core/Box';
import { Clock } from '@/kit/core/icons/Clock';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { expiresMessages } from './offer.messages';

interface OfferExpiryProps extends Pick<TextProps, 'variant' | 'color'> {
  /** Where the expiry date is shown. */
  place: keyof typeof expiresMessages;
  /** Last day of the offer, such as "2025-01-05"; many offers have none. */
  day: string | null | undefined;
  iconSize?: number;
}

export function OfferExpiry({
  place,
  day,
  iconSize = 16,
  variant = 'secondaryBody1',
  color,
}: OfferExpiryProps) {
  const { formatDate, formatMessage } = useIntl();
  const styles = useStyles();
  const expires = readDay(day);
  if (!expires) return null;
  const date = formatDate(expires, { month: 'numeric', day: 'numeric', year: '2-digit' });
  return (
    <Box cx={styles.root}>
      <Clock cx={{ width: iconSize, height: iconSize }} />
      <Text variant={variant} color={color}>
        {formatMessage(expiresMessages[place], { date })}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
