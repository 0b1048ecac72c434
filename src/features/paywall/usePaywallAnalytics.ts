import {
  PaywallElementNames,
  PaywallEventNames,
  PaywallScreenNames,
} from '@/analytics/promotions/paywallNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useFirebase } from '@/analytics/useFirebase';

/** Parameters that the events of all paywall buttons have in common. */
export const buildPaywallButtonParams = (screen_name: string) => ({
  screen_name,
  action_type: AnalyticsActionType.Click,
  element_type: AnalyticsElementType.Button,
});

export function usePaywallAnalytics(screenName: string) {
  const { logEvent } = useFirebase();
  const log = (screen: string, params: object) =>
    logEvent(PaywallEventNames.PaywallSubscription, { ...buildPaywallButtonParams(screen), ...params });
  return {
    trackCancelPaywallClick: () =>
      log(PaywallScreenNames.PaywallScreen, {
        action_type: AnalyticsActionType.Close,
        element_name: 'Cancel',
      }),
    trackSeeMorePaywallClick: () =>
      log(PaywallScreenNames.PaywallScreen, { element_name: PaywallElementNames.SeeMorePaywall }),
    trackPurchasePaywallClick: () => log(screenName, { element_name: PaywallElementNames.PurchasePaywall }),
  };
}
