import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { AlertStates } from '@/domain/feed/analytics/feedEvents';

export const DealsBrazeEventNames = {
  DealsAlertCreated: 'deals_alert_created',
  DealsAlertDeleted: 'deals_alert_deleted',
} as const;

const trackBanner = (element: string) => (screenName: string, actionType: AnalyticsActionType) =>
  logEvent(LDSearchEventType.Browse, {
    screen_name: screenName,
    element_name: element,
    element_type: AnalyticsElementType.Banner,
    action_type: actionType,
  });

/** The banners that lead to the deals, plain or with the time that is left. */
export const trackDealsBanner = trackBanner('DealsFeedEntryPointBanner');
export const trackDealsTimerBanner = trackBanner('DealsFeedTimerEntryPointBanner');

/** The button in place of deals that switches their notifications. */
export const trackEmptyStateAlertButtonClick = (alertState: AlertStates) =>
  logEvent(LDSearchEventType.Browse, {
    element_name: 'DealsFeedEmptyStateButton',
    element_type: AnalyticsElementType.Button,
    action_type: AnalyticsActionType.Click,
    alert_state: alertState,
  });
