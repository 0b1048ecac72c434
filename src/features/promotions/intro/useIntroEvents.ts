import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import type { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';

/** Logs the buttons of a page once, and gives back what logs their presses. */
export function useIntroEvents(screenName: PromotionScreenName, shown: readonly PromotionScreenElement[]) {
  const log = (actionType: AnalyticsActionType, element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(actionType, element, screenName, '');
  useLogOnce(() => {
    for (const element of shown) log(AnalyticsActionType.Show, element);
  });
  return (element: PromotionScreenElement) => log(AnalyticsActionType.Click, element);
}
