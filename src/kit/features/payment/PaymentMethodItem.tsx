import type { Ref } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Hidden } from '@/kit/core/Hidden';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { brandIcons } from './brandIcons';

export interface PaymentCardRecord {
  id: string;
  /** Card brand in small letters: "visa", "unknown". */
  brand: string;
  lastFour: string;
  isDefault?: boolean;
  /** The card pays for what is being bought. */
  isSelected?: boolean;
}

interface PaymentMethodItemProps {
  card: PaymentCardRecord;
  /** Text that marks the default card. */
  defaultString: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const endingIn = defineMessage({
  id: 'account.PaymentMethodItem.endingIn',
  defaultMessage: 'ending in',
  description: 'Stands between the brand of a card and its last four digits, for screen readers',
});

/** A stored card: what it is, and how it ends. */
export function PaymentMethodItem({ card, defaultString, testId, ref }: PaymentMethodItemProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { brand, lastFour, isDefault = false } = card;
  const BrandIcon = brandIcons[brand];
  const mark = isDefault ? defaultString : '';
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {BrandIcon && <BrandIcon />}
      <Box cx={styles.texts}>
        <Text aria-hidden>{`${brand.charAt(0).toUpperCase()}${brand.slice(1)} ••••${lastFour}`}</Text>
        {mark ? <Text aria-hidden>{mark}</Text> : null}
        <Hidden>
          <Text>{` ${brand} ${formatMessage(endingIn)} ${lastFour}  ${mark}`}</Text>
        </Hidden>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(1) },
  texts: { flexShrink: 1 },
}));
