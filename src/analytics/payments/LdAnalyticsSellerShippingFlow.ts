import { ItemDetailType } from '../item-detail/itemDetailNames';
import { logEvent } from '../logEvent';
import { logFunnelEvent } from '../logFunnelEvent';
import { listingCategoryParams, type ReportedListing } from '../reportedListing';
import { type AnalyticsActionType, type AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import {
  type CheckoutFlowElementName,
  CheckoutFlowEventName,
  type CheckoutFlowScreenName,
} from './checkoutNames';

type Id = string | number | null | undefined;

const trackAnswer =
  (eventName: string) =>
  (originScreenName: string, listing: ReportedListing, buyerId: Id, offerPrice?: string | null): void => {
    const { buyItNowEnabled, localPickupEnabled } = listing.fulfillmentDetails ?? {};
    const { category_id_L1, category_id_L2 } = listingCategoryParams(listing);
    logFunnelEvent(eventName, {
      listing_id: listing.listingId,
      buyer_id: buyerId?.toString(),
      seller_id: listing.owner?.id?.toString(),
      seller_type: 'Consumer',
      type: localPickupEnabled ? ItemDetailType.LocalAndShipping : ItemDetailType.ShippingOnly,
      // `OfferAccepted` is sent for declined offers too: the event's name tells them apart.
      engagement_type: 'OfferAccepted',
      full_price: listing.isFirmOnPrice,
      price: listing.price ?? '',
      buynow_enabled: buyItNowEnabled,
      offer_price: offerPrice,
      category_id_L1,
      category_id_L2,
      origin_screen_name: originScreenName,
    });
  };

/** What a seller does with an offer for an item that they are to ship. */
export const LdAnalyticsSellerShippingFlow = {
  trackSellerOfferAccepted: trackAnswer(CheckoutFlowEventName.SellerAcceptedOffer),
  trackSellerOfferDeclined: trackAnswer(CheckoutFlowEventName.SellerDeclinedOffer),

  trackSellerOfferFlow: (
    actionType: AnalyticsActionType,
    screenName: CheckoutFlowScreenName,
    elementName: CheckoutFlowElementName,
    elementType: AnalyticsElementType,
    buyerId: Id,
    sellerId: Id,
    listingId: string | null | undefined,
  ): void =>
    logEvent(CheckoutFlowEventName.SellerOfferFlowUIEvent, {
      ...buildUIEventParams(screenName, elementName, elementType, actionType),
      buyer_id: buyerId,
      seller_id: sellerId,
      listing_id: listingId,
    }),
};
