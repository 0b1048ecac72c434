import { BuyerEngagementType, ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import {
  CheckoutFlowElementName,
  CheckoutFlowEventName,
  CheckoutFlowScreenName,
} from '@/analytics/payments/checkoutNames';
import { LDAnalyticsBuyerFlow } from '@/analytics/payments/LDAnalyticsBuyerFlow';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { generateBaseBuyerEventParamsFromListing } from '@/domain/listing/buyerEventParams';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';

type Opening = ParamsOf<typeof LDNavigableRoute.MakeOffer>;

/** Analytics of what happens on the way to an offer. */
export function useOfferEvents(
  { listing, originScreenName, buyerEventBaseParams }: Opening,
  amount: number | undefined,
) {
  const { user } = useCurrentUser();
  const offerPrice = amount?.toString() ?? '';

  const logUIEvent = (actionType: AnalyticsActionType, elementName: CheckoutFlowElementName) =>
    LDAnalyticsBuyerFlow.logUIEvent({
      eventName: CheckoutFlowEventName.BuyerOfferFlowUIEvent,
      screenName: CheckoutFlowScreenName.BuyerMakeOffer,
      actionType,
      elementType: AnalyticsElementType.Button,
      elementName,
      itemId: listing.id,
      buyerId: user?.id?.toString() ?? '',
      sellerId: listing.ownerId,
      originScreenName,
      type: listing.fulfillmentType,
      price: listing.price,
      offerPrice,
      fullPrice: listing.price === offerPrice,
    });

  return {
    logUIElementShowEvents(canBeShipped: boolean) {
      logUIEvent(AnalyticsActionType.Show, CheckoutFlowElementName.Cancel);
      logUIEvent(AnalyticsActionType.Show, CheckoutFlowElementName.MakeOffer);
      if (canBeShipped) logUIEvent(AnalyticsActionType.Show, CheckoutFlowElementName.ShipToMe);
    },
    logShipToMeClick: () => logUIEvent(AnalyticsActionType.Click, CheckoutFlowElementName.ShipToMe),
    logMakeOfferClick: () => logUIEvent(AnalyticsActionType.Click, CheckoutFlowElementName.MakeOffer),
    trackBuyerEngagementMade() {
      const event = {
        ...(buyerEventBaseParams ?? generateBaseBuyerEventParamsFromListing(listing, user?.id)),
        engagementType: BuyerEngagementType.MakeLocalOffer,
        offerPrice,
      };
      LDItemDetailAnalyticsController.trackBuyerEngagementMade(ItemDetailElementName.MakeOffer, event);
      LDItemDetailAnalyticsController.trackBuyerOfferMade(ItemDetailElementName.MakeOffer, event);
    },
  };
}
