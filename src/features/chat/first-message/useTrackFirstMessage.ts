import { BuyerEngagementType, ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import { useBaseBuyerEventParams } from '../useBaseBuyerEventParams';

/** Logs that a buyer has turned to a seller, and whether in words of their own. */
export function useTrackFirstMessage() {
  const params = useBaseBuyerEventParams();
  return (isSuggested: boolean) =>
    LDItemDetailAnalyticsController.trackBuyerEngagementMade(ItemDetailElementName.Ask, {
      engagementType: isSuggested ? BuyerEngagementType.AskSuggested : BuyerEngagementType.AskFreeform,
      ...params,
    });
}
