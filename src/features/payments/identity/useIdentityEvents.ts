import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import {
  type PaymentsAccountScreenIdentifier,
  PaymentsScreenElement,
} from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';

const { Back, LearnMore, Next } = PaymentsScreenElement;

/** Logs what a step of the identity check shows, and gives the event of its button. */
export function useIdentityEvents(screen: PaymentsAccountScreenIdentifier) {
  useLogOnce(() => {
    for (const element of [Back, LearnMore, Next]) {
      LDAnalyticsPayments.logKYCButtonEvent(AnalyticsActionType.Show, element, screen);
    }
  });
  return {
    logSubmit: () => LDAnalyticsPayments.logKYCButtonEvent(AnalyticsActionType.Click, Next, screen),
  };
}
