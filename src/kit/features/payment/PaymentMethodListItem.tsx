import type { Ref } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Link } from '@/kit/core/Link';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type PaymentCardRecord, PaymentMethodItem } from './PaymentMethodItem';

const messages = defineMessages({
  delete: {
    id: 'account.paymentMethodListItem.delete',
    defaultMessage: 'Delete',
    description: 'Payment method list item delete text',
  },
  default: {
    id: 'account.paymentMethodListItem.default',
    defaultMessage: '(default)',
    description: 'Payment method list default card text',
  },
  setAsDefault: {
    id: 'account.paymentMethodListItem.setAsDefault',
    defaultMessage: 'Set as default',
    description: 'Payment method list set as default action text',
  },
});

interface PaymentMethodListItemProps {
  card: PaymentCardRecord;
  /** Actions on the card; one without a callback isn't offered. */
  onSetAsDefault?: (id: string) => void;
  onDelete?: (id: string) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A stored card with what can be done about it. */
export function PaymentMethodListItem({
  card,
  onSetAsDefault,
  onDelete,
  testId,
  ref,
}: PaymentMethodListItemProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const canBecomeDefault = !card.isDefault && onSetAsDefault;
  return (
    <>
      <Box ref={ref} testId={testId} cx={styles.root}>
        <Box cx={styles.card}>
          <PaymentMethodItem card={card} defaultString={formatMessage(messages.default)} />
        </Box>
        {canBecomeDefault && (
          <Link onClick={() => onSetAsDefault(card.id)}>{formatMessage(messages.setAsDefault)}</Link>
        )}
        {canBecomeDefault && onDelete && <Box cx={styles.line} />}
        {onDelete && <Link onClick={() => onDelete(card.id)}>{formatMessage(messages.delete)}</Link>}
      </Box>
      <Divider />
    </>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), paddingVertical: spacing(2) },
  card: { flex: 1, minWidth: 0 },
  line: { width: 1, height: 20, backgroundColor: palette.divider },
}));
