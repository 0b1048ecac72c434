import { defineMessages, useIntl } from 'react-intl';
import { canPayHere } from '@/domain/payments/eWalletType';
import { LDScreen } from '@/frame/LDScreen';
import { useSharedList } from '@/frame/useSharedList';
import { FETCH_PAYMENT_METHODS } from '@/graphql/generated/payments';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { PaymentMethod, PaymentMethodChoice } from '@/navigation/routes/payments';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { cardProcessor } from '@/platform/services/cardProcessor';
import { PaymentAccountListItem } from './account/PaymentAccountListItem';
import { paymentsMessages } from './payments.messages';

const messages = defineMessages({
  title: {
    id: 'account-stack.payments-account.payment-method-screen-title',
    defaultMessage: 'Payment method',
    description: 'Title of the screen on which a buyer chooses what to pay with',
  },
});

/** Screen on which a buyer chooses what a purchase is paid with. */
export function SelectPaymentMethod() {
  const { formatMessage } = useIntl();
  const { onGoBack } = useRouteParams<PaymentMethodChoice>();
  const { data, error, refresh } = useSharedList(FETCH_PAYMENT_METHODS, { variables: {} });

  const closeFlow = useCloseScreen({ wholeFlow: true });
  const choose = (method: PaymentMethod) => closeFlow(() => onGoBack?.(method));

  return (
    <LDScreen screenName="SelectPaymentMethod">
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[
          {
            title: formatMessage(commonActions.cancel),
            suffixTestID: '.cancel',
            pressHandler: () => LDNavigation.goBack(),
          },
        ]}
        baseTestID="select-payment-screen"
      />
      <WhenLoaded data={data} error={error} onRetry={refresh}>
        {({ fetchPaymentMethods }) => (
          <LDScrollView>
            {fetchPaymentMethods?.filter(canPayHere).map((method) => (
              <PaymentAccountListItem
                key={method.uuid}
                paymentMethod={method}
                paymentTapHandler={choose}
                testID={`select-payment-method.payment.${method.uuid}`}
              />
            ))}
            {cardProcessor.isAvailable && (
              <LDFlexibleRow
                mainContent={formatMessage(paymentsMessages.addCard)}
                clickAction={() =>
                  LDNavigation.navigateToRoute(LDNavigableRoute.AddPaymentMethod, { onGoBack })
                }
                baseTestID="select-payment-method.add-payment"
              />
            )}
          </LDScrollView>
        )}
      </WhenLoaded>
    </LDScreen>
  );
}
