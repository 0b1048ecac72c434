import {
  type CheckoutFlowElementName,
  CheckoutFlowEventName,
  CheckoutFlowScreenName,
} from '@/analytics/payments/checkoutNames';
import { LDAnalyticsBuyerFlow } from '@/analytics/payments/LDAnalyticsBuyerFlow';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { TransactionState } from '@/graphql/generated/schema';
import type { Offer } from './useOffer';

const { BuyerOfferFlowUIEvent, PaymentsUIEvent, SellerOfferFlowUIEvent } = CheckoutFlowEventName;

function findPlace({ isBuyer, transaction }: Offer) {
  const state = transaction?.transactionState;
  if (isBuyer)
    return [BuyerOfferFlowUIEvent, CheckoutFlowScreenName.BuyerReviewMakeOfferAfterConfirm] as const;
  if (state === TransactionState.SellerAcceptedOffer) {
    return [PaymentsUIEvent, CheckoutFlowScreenName.SellerAcceptedViewOfferAgain] as const;
  }
  if (state === TransactionState.SellerRejectedOffer) {
    return [PaymentsUIEvent, CheckoutFlowScreenName.SellerDeclinedViewOfferAgain] as const;
  }
  return [SellerOfferFlowUIEvent, CheckoutFlowScreenName.SellerAcceptOrDeclineOffer] as const;
}

/** What is shown and pressed on an offer's page. */
export function useOfferAnalytics(offer: Offer, buyerId: string) {
  const { listing } = offer;
  const [eventName, screenName] = findPlace(offer);

  const logUIEvent = (actionType: AnalyticsActionType) => (elementName: CheckoutFlowElementName) =>
    LDAnalyticsBuyerFlow.logUIEvent({
      eventName,
      screenName,
      actionType,
      elementType: AnalyticsElementType.Button,
      elementName,
      listingId: listing?.listingId ?? '',
      buyerId,
      sellerId: listing?.ownerId,
      type: listing?.fulfillmentType,
      price: listing?.price ?? undefined,
    });

  return { logShow: logUIEvent(AnalyticsActionType.Show), logClick: logUIEvent(AnalyticsActionType.Click) };
}
