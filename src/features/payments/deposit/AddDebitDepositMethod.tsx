import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { ADD_DEPOSIT_METHOD, usePaymentAccountQuery } from '@/graphql/generated/payments';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { CardInput } from '../card/CardInput';
import { FormIntroduction } from '../FormIntroduction';
import { depositMessages as messages } from './deposit.messages';

const SCREEN = PaymentsAccountScreenIdentifier.AddDepositCard;
const { Back, LearnMore, Save, AddBankAccount } = PaymentsScreenElement;
const { logPaymentsButtonEvent } = LDAnalyticsPayments;

/** Screen on which a seller adds a debit card to be paid to. */
export function AddDebitDepositMethod() {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const account = usePaymentAccountQuery().data?.paymentAccount;

  useLogOnce(() => {
    for (const element of [Back, LearnMore, Save, AddBankAccount]) {
      logPaymentsButtonEvent(AnalyticsActionType.Show, element, SCREEN);
    }
  });

  function swapDepositType() {
    logPaymentsButtonEvent(AnalyticsActionType.Click, AddBankAccount, SCREEN);
    navigation.replace(LDNavigableRoute.AddBankDepositMethodReplace);
  }

  function finish(supportsInstantPayouts = false) {
    const isInstant = account?.paymentAccountDetails?.instantPayoutEnabled;
    if (supportsInstantPayouts && isInstant === false) navigation.replace(LDNavigableRoute.FastDeposit);
    else closeFlow();
  }

  return (
    <LDScreen screenName={SCREEN}>
      <LDNavigationBar
        title={formatMessage(messages.debitTitle)}
        rightItems={[getLDNavigationCancelButton(SCREEN)]}
        baseTestID="add-debit-screen"
      />
      <CardInput
        mutation={ADD_DEPOSIT_METHOD}
        screenName={SCREEN}
        topContent={
          <FormIntroduction
            text={formatMessage(messages.debitPrompt)}
            onLearnMore={() => navigateToHelpArticle(HelpArticleId.DepositMethod)}
            baseTestID="add-debit-deposit-method.learn-more-button"
          />
        }
        resultHandler={({ addDepositMethod }) =>
          finish(addDepositMethod.depositMethod?.supportsInstantPayouts ?? false)
        }
      >
        <LDButton
          buttonType="flat"
          title={formatMessage(messages.swapToBank)}
          onClick={swapDepositType}
          baseTestID="add-debit-deposit-method.swap-deposit-type-button"
        />
      </CardInput>
    </LDScreen>
  );
}
