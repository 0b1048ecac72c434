import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { refreshPaymentMethods } from '@/domain/payments/refreshPaymentMethods';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { ADD_PAYMENT_METHOD_MUTATION } from '@/graphql/generated/payments';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { PaymentMethodChoice } from '@/navigation/routes/payments';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FormIntroduction } from '../FormIntroduction';
import { addCardMessages as messages } from './addCard.messages';
import { CardInput } from './CardInput';

const SCREEN = PaymentsAccountScreenIdentifier.AddPaymentCard;
const { Back, LearnMore, Save } = PaymentsScreenElement;
const { logPaymentsButtonEvent } = LDAnalyticsPayments;

/** Screen on which a buyer adds a card to pay with. */
export function AddPaymentMethod() {
  const { formatMessage } = useIntl();
  const { onGoBack } = useRouteParams<PaymentMethodChoice>();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const client = useApolloClient();
  const closeFlow = useCloseScreen({ wholeFlow: true });

  useLogOnce(() => {
    for (const element of [Back, LearnMore, Save]) {
      logPaymentsButtonEvent(AnalyticsActionType.Show, element, SCREEN);
    }
  });

  function learnMore() {
    logPaymentsButtonEvent(AnalyticsActionType.Click, LearnMore, SCREEN);
    navigateToHelpArticle(HelpArticleId.PaymentMethod);
  }

  return (
    <LDScreen screenName={SCREEN}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[getLDNavigationCancelButton(SCREEN)]}
        baseTestID="add-card-screen"
      />
      <CardInput
        mutation={ADD_PAYMENT_METHOD_MUTATION}
        screenName={SCREEN}
        topContent={
          <FormIntroduction
            text={formatMessage(messages.prompt)}
            onLearnMore={learnMore}
            baseTestID="add-payment-method.learn-more"
          />
        }
        resultHandler={({ addPaymentMethod }) => {
          refreshPaymentMethods(client);
          onGoBack?.(addPaymentMethod);
          closeFlow();
        }}
      />
    </LDScreen>
  );
}
