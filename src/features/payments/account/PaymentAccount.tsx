import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSegmentedControl } from '@/kit/native/LDSegmentedControl';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PaymentAccountDetails } from './PaymentAccountDetails';
import { PaymentsTransactions } from './PaymentsTransactions';
import { paymentAccountMessages as messages } from './paymentAccount.messages';

/** How the user pays and is paid, and all purchases and sales. */
export function PaymentAccount() {
  const { formatMessage } = useIntl();
  const { selectedTab } = useRouteParams<ParamsOf<typeof LDNavigableRoute.PaymentAccount>>();
  const [index, setIndex] = useState(selectedTab === 'transactions' ? 1 : 0);
  return (
    <LDScreen screenName={PaymentsAccountScreenIdentifier.PaymentsAccount}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID="payments-screen"
      />
      <LDSegmentedControl
        selectedIndex={index}
        onSelect={setIndex}
        tabs={[
          {
            key: PaymentsAccountScreenIdentifier.Accounts,
            title: formatMessage(messages.accountsTab),
            tabContent: <PaymentAccountDetails />,
            baseTestID: 'payment-account-details.tabs.accounts',
          },
          {
            key: PaymentsAccountScreenIdentifier.Transactions,
            title: formatMessage(messages.transactionsTab),
            tabContent: <PaymentsTransactions />,
            baseTestID: 'payment-account-details.tabs.transactions',
          },
        ]}
      />
    </LDScreen>
  );
}
