import { CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { LdAnalyticsSellerShippingFlow } from '@/analytics/payments/LdAnalyticsSellerShippingFlow';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { MarkSoldEngagementType } from '@/analytics/selling/sellingNames';
import { updateListingInCache } from '@/domain/selling/listingCache';
import { useAction } from '@/frame/useAction';
import { ListingState } from '@/graphql/generated/schema';
import { useSellerAcceptShippingOfferMutation } from '@/graphql/generated/shipping-changes';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { AcceptedOfferParams } from '@/navigation/routes/shipping';
import { useAuthUserId } from '@/state/session/session';

const screen = CheckoutFlowScreenName.SellerConfirmAcceptOffer;

function trackSellerOfferAccepted({ shippingData, buyerId, listing }: AcceptedOfferParams) {
  const offer = shippingData.buyerOfferPrice;
  const isFullPrice = Number(offer) === Number(listing.price);
  LdAnalyticsSellerShippingFlow.trackSellerOfferAccepted(screen, listing, buyerId, offer);
  LDSellingAnalyticsController.trackMarkSoldEvent(
    listing,
    MarkSoldEngagementType.ShippingMakeOffer,
    isFullPrice,
    screen,
    offer,
    buyerId,
  );
}

/** Takes the offer: the item is sold, and the seller reads how to send it. */
export function useConfirmSale(params: AcceptedOfferParams) {
  const sellerId = useAuthUserId();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const [acceptOffer] = useSellerAcceptShippingOfferMutation();

  return useAction(async (sellerPhoneNumber: string) => {
    startLoading();
    try {
      const { transactionId } = params.shippingData;
      const { id, listingId } = params.listing;
      await acceptOffer({
        variables: { transactionId, sellerPhoneNumber },
        update: updateListingInCache({
          id: String(id),
          listingId: listingId ?? '',
          state: ListingState.Sold,
        }),
      });
    } catch (error) {
      stopLoading();
      throw error;
    }
    setSuccessful();
    trackSellerOfferAccepted(params);
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.ShippingTimeToShip, {
        sellerId,
        listingId: params.listing.listingId,
      }),
    );
  });
}
