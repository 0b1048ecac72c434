import { useIntl } from 'react-intl';
import { sameId } from '@/data/ids';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSharedList } from '@/frame/useSharedList';
import { PAYMENT_HISTORY } from '@/graphql/generated/payments';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { LDShippingTruckLine } from '@/kit/native/icons/LDShippingTruckLine';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { LDList } from '@/kit/native/LDList';
import { TransactionRow } from './TransactionRow';
import { transactionsMessages as messages } from './transactions.messages';

const EMPTY_ICON = { width: 48, height: 48 };

/** All purchases and sales that were paid through the marketplace. */
export function PaymentsTransactions() {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const { data, error, refresh } = useSharedList(PAYMENT_HISTORY, { variables: {} });

  return (
    <WhenLoaded data={data} error={error} onRetry={refresh}>
      {({ paymentHistory }) =>
        paymentHistory?.length ? (
          <LDList
            data={paymentHistory}
            keyExtractor={({ paymentUUID, orderId }, index) => paymentUUID ?? orderId ?? String(index)}
            renderItem={(transaction) => (
              <TransactionRow transaction={transaction} isSeller={sameId(user?.id, transaction.sellerId)} />
            )}
          />
        ) : (
          <LDEmptyState
            icon={LDShippingTruckLine}
            iconSize={EMPTY_ICON}
            title={formatMessage(messages.emptyTitle)}
            subtitle={formatMessage(messages.emptyMessage)}
          />
        )
      }
    </WhenLoaded>
  );
}
