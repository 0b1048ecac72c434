import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { fastDepositMessages as messages } from './fastDeposit.messages';

const log = (action: AnalyticsActionType) =>
  LDAnalyticsPayments.logPaymentsAccountUIEvent(
    action,
    PaymentsScreenElement.FastLearnMore,
    AnalyticsElementType.Button,
    PaymentsAccountScreenIdentifier.Accounts,
  );

interface FastDepositRowProps {
  defaultDepositMethod?: { supportsInstantPayouts: boolean | null };
}

/** Says whether a seller is paid within minutes, and how to get there. */
export function FastDepositRow({ defaultDepositMethod }: FastDepositRowProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  useLogOnce(() => log(AnalyticsActionType.Show));

  function learnMore() {
    log(AnalyticsActionType.Click);
    navigateToHelpArticle(HelpArticleId.ShippingGetPaid);
  }

  const isEligible = defaultDepositMethod?.supportsInstantPayouts;
  return (
    <LDFlexibleRow
      mainContent={formatMessage(isEligible ? messages.eligible : messages.nonEligible)}
      mainContentTextType="secondaryBody2"
      subContent={{
        clickableSubText: formatMessage(messages.learnMore),
        clickableSubTextClickAction: learnMore,
      }}
      rightArrowHidden
      baseTestID="payment-account-details.fast-deposit-row"
    />
  );
}
