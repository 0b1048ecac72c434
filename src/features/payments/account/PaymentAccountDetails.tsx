import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useActionSheet } from '@/frame/useActionSheet';
import { useSharedList } from '@/frame/useSharedList';
import { PAYMENT_ACCOUNT_QUERY } from '@/graphql/generated/payments';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDText } from '@/kit/native/LDText';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { cardProcessor } from '@/platform/services/cardProcessor';
import { FastDepositRow } from '../deposit/FastDepositRow';
import { identityMessages } from '../identity/identity.messages';
import { navigateInfoNeeded } from '../identity/navigateInfoNeeded';
import { paymentsMessages } from '../payments.messages';
import { Balance } from './Balance';
import { PaymentAccountListItem } from './PaymentAccountListItem';
import { paymentAccountMessages as messages } from './paymentAccount.messages';
import { isManageable, usePaymentMethodActions } from './usePaymentMethodActions';

const { AddCard, AddDeposit, EditDeposit, ManageCard } = PaymentsScreenElement;

const logClick = (element: PaymentsScreenElement) =>
  LDAnalyticsPayments.logPaymentsAccountUIEvent(
    AnalyticsActionType.Click,
    element,
    AnalyticsElementType.Button,
    PaymentsAccountScreenIdentifier.Accounts,
  );

function addCard() {
  logClick(AddCard);
  LDNavigation.navigateToRoute(LDNavigableRoute.AddPaymentMethod);
}

function addDepositMethod() {
  logClick(AddDeposit);
  LDNavigation.performWhenAvailable(() =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AddDebitDepositMethod),
  );
}

/** Payment methods and deposit methods of the user, and the money that is on its way. */
export function PaymentAccountDetails() {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const { data, error, refresh, isRefreshing } = useSharedList(PAYMENT_ACCOUNT_QUERY, {
    variables: {},
  });
  const offerActions = usePaymentMethodActions();

  if (error) return <LDCommonErrorState error={error} buttonHandler={refresh} buttonLoading={isRefreshing} />;
  if (!data) {
    return (
      <LDCenter>
        <LDActivityIndicator size="large" />
      </LDCenter>
    );
  }

  function managePaymentMethod(method: PaymentMethod) {
    logClick(ManageCard);
    offerActions(method);
  }

  function editDepositMethod() {
    logClick(EditDeposit);
    const options = [formatMessage(messages.change), formatMessage(commonActions.cancel)];
    show({ options, cancelButtonIndex: 1 }, (index) => index === 0 && addDepositMethod());
  }

  const { infoNeeded, paymentMethods, depositMethods, balance } = data.paymentAccount ?? {};
  return (
    <LDScrollView>
      {infoNeeded && infoNeeded.length > 0 && (
        <LDFlexibleRow
          mainContent={formatMessage(identityMessages.title)}
          clickAction={() => navigateInfoNeeded(infoNeeded)}
          baseTestID="payment-account-details.identity-row"
        />
      )}
      <Section title={formatMessage(messages.paymentMethods)}>
        {paymentMethods?.map((method) => (
          <PaymentAccountListItem
            key={method.uuid}
            paymentMethod={method}
            paymentTapHandler={isManageable(method) ? managePaymentMethod : undefined}
            actionLabel={isManageable(method) ? 'manage' : 'none'}
            testID={`payment-account-details.payment.${method.uuid}`}
          />
        ))}
        {cardProcessor.isAvailable && (
          <AddRow
            title={formatMessage(paymentsMessages.addCard)}
            onClick={addCard}
            baseTestID="payment-account-details.add-payment-row"
          />
        )}
      </Section>
      <Section title={formatMessage(messages.depositMethods)}>
        {depositMethods?.map((method) => (
          <PaymentAccountListItem
            key={method.uuid}
            depositMethod={method}
            depositTapHandler={editDepositMethod}
            actionLabel="edit"
            inlineDefault
            testID={`payment-account-details.deposit.${method.uuid}`}
          />
        ))}
        {cardProcessor.isAvailable && (
          <AddRow
            title={formatMessage(messages.addDeposit)}
            onClick={addDepositMethod}
            baseTestID="payment-account-details.add-deposit-row"
          />
        )}
        <LDMargin direction="column" marginTopStep={2}>
          <FastDepositRow defaultDepositMethod={depositMethods?.find((method) => method.default)} />
        </LDMargin>
      </Section>
      <Balance balance={balance} canBePaid={Boolean(depositMethods?.length)} />
    </LDScrollView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <LDMargin marginStep={4}>
        <LDText textType="headline3">{title}</LDText>
      </LDMargin>
      {children}
    </>
  );
}

interface AddRowProps {
  title: string;
  onClick: () => void;
  baseTestID: string;
}

const AddRow = ({ title, onClick, baseTestID }: AddRowProps) => (
  <>
    <LDFlexibleRow
      mainContent={title}
      mainContentTint="link"
      mainContentTextType="primaryBody1"
      rightArrowHidden
      clickAction={onClick}
      baseTestID={baseTestID}
    />
    <LDMargin direction="column" marginLeftStep={4} marginRightStep={4}>
      <LDSeparator />
    </LDMargin>
  </>
);
