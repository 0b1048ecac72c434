import { useApolloClient } from '@apollo/client/react';
import { CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { LdAnalyticsSellerShippingFlow } from '@/analytics/payments/LdAnalyticsSellerShippingFlow';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { MarkSoldEngagementType } from '@/analytics/selling/sellingNames';
import { sameId } from '@/data/ids';
import { sendOrAsk } from '@/data/sendOrAsk';
import { updateListingInCache } from '@/domain/selling/listingCache';
import { useAction } from '@/frame/useAction';
import { ListingState, TransactionState } from '@/graphql/generated/schema';
import { useSellerAcceptShippingOfferMutation } from '@/graphql/generated/shipping-changes';
import { useShippingTransactionLazyQuery } from '@/graphql/generated/shipping-transaction';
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
  const { cache } = useApolloClient();
  const [acceptOffer] = useSellerAcceptShippingOfferMutation();
  const [findOffer] = useShippingTransactionLazyQuery({ fetchPolicy: 'network-only' });

  return useAction(async (sellerPhoneNumber: string) => {
    startLoading();
    try {
      const { transactionId } = params.shippingData;
      const { id, listingId } = params.listing;
      await sendOrAsk(
        () => acceptOffer({ variables: { transactionId, sellerPhoneNumber } }),
        async () => {
          const variables = { buyerId: Number(params.buyerId), listingId };
          const offer = (await findOffer({ variables })).data?.getShippingTransaction;
          const isSold = offer?.transactionState === TransactionState.SellerAcceptedOffer;
          return isSold && sameId(offer.transactionId, transactionId);
        },
      );
      updateListingInCache({ id: String(id), listingId: listingId ?? '', state: ListingState.Sold })(cache);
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
