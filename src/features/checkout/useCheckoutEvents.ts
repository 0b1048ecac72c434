import {
  BuyerEngagementType,
  ItemDetailElementName,
  ItemDetailType,
} from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import {
  type CheckoutFlowElementName,
  CheckoutFlowEventName,
  CheckoutFlowScreenName,
  GoogleAdAttributionEventName,
} from '@/analytics/payments/checkoutNames';
import { LDAnalyticsBuyerFlow } from '@/analytics/payments/LDAnalyticsBuyerFlow';
import { logCompletedShippingFlow } from '@/analytics/payments/logCompletedShippingFlow';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { MarkSoldEngagementType, SellingScreenName } from '@/analytics/selling/sellingNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { UserSellerType } from '@/graphql/generated/schema';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { orderOf, type Purchase } from './purchase';

const screenNames = {
  [ShippingOfferType.Default]: CheckoutFlowScreenName.BuyerMakeOfferReview,
  [ShippingOfferType.BuyNow]: CheckoutFlowScreenName.BuyNowReview,
  [ShippingOfferType.Merchant]: CheckoutFlowScreenName.BuyerMakeOfferToMerchantReview,
};

/** What happens on the way to a purchase, and how it ends. */
export function useCheckoutEvents(params: ShippingOfferParams, purchase: Purchase | undefined) {
  const { listing, offerType, originScreenName, buyerEventBaseParams } = params;
  const { user } = useCurrentUser();
  const isMerchant = offerType === ShippingOfferType.Merchant;
  const order = purchase && orderOf(purchase);
  const offerPrice = order?.orderSummary.subTotal.value ?? '';
  const type =
    !isMerchant && listing.fulfillmentDetails?.localPickupEnabled
      ? ItemDetailType.LocalAndShipping
      : ItemDetailType.ShippingOnly;

  return {
    logClick: (
      elementName: CheckoutFlowElementName,
      elementType: AnalyticsElementType = AnalyticsElementType.Button,
    ) =>
      LDAnalyticsBuyerFlow.logUIEvent({
        eventName: CheckoutFlowEventName.BuyerOfferFlowUIEvent,
        screenName: screenNames[offerType],
        actionType: AnalyticsActionType.Click,
        elementType,
        elementName,
        listingId: listing.listingId,
        buyerId: user?.id?.toString() ?? '',
        sellerId: listing.ownerId,
        originScreenName,
        type,
        price: listing.price,
        offerPrice,
        fullPrice: listing.price === offerPrice,
      }),

    trackBuyerEngagementMade() {
      const element =
        offerType === ShippingOfferType.Default
          ? ItemDetailElementName.MakeOffer
          : ItemDetailElementName.BuyNow;
      LDItemDetailAnalyticsController.trackBuyerEngagementMade(element, {
        ...buyerEventBaseParams,
        engagementType: BuyerEngagementType.MakeShippingOffer,
        sellerType: UserSellerType.Consumer,
        type,
        offerPrice,
      });
    },

    logGoogleAdAttributionEvent: () =>
      LDAnalyticsBuyerFlow.logGoogleAdAttributionEvent({
        eventName: isMerchant ? GoogleAdAttributionEventName.B2C : GoogleAdAttributionEventName.C2C,
        value: offerPrice,
        itemId: listing.id ?? '',
        orderId: purchase?.order?.orderId ?? '',
      }),

    sendCompletedShippingFlowEvent(succeeded: boolean) {
      if (isMerchant) return;
      logCompletedShippingFlow({
        sourceScreenName: originScreenName,
        editablePrice: !listing.isFirmOnPrice,
        preloadedAddress: Boolean(order?.buyerDetails.address),
        listingId: listing.listingId,
        succeeded,
      });
    },

    trackItemSold: () =>
      LDSellingAnalyticsController.trackMarkSoldEvent(
        listing,
        MarkSoldEngagementType.BuyNow,
        true,
        SellingScreenName.ShippingMakeOffer,
        offerPrice,
        user?.id,
      ),
  };
}
