import { useState } from 'react';
import { CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { generateBaseBuyerEventParamsFromListing } from '@/domain/listing/buyerEventParams';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { errorTextForShippingOfferPrice } from '@/domain/shipping/offerPrice';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { ShippingOfferType } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** Takes the price along to the checkout, unless nothing is shipped for it. */
export function useShipToMe(
  { listing, buyerEventBaseParams }: ParamsOf<typeof LDNavigableRoute.MakeOffer>,
  offerPrice: number | undefined,
) {
  const { user } = useCurrentUser();
  const { data } = useGetShippingPostingInfo();
  const [error, setError] = useState<string>();
  const closeScreen = useCloseScreen();

  function run() {
    const reason = errorTextForShippingOfferPrice(offerPrice, data?.fetchShippingPostingInfo, true);
    setError(reason);
    if (reason) return;
    LDNavigation.navigateToRoute(LDNavigableRoute.ShippingOffer, {
      listing,
      sellerName: listing.owner?.profile?.name,
      offerPrice,
      offerType: ShippingOfferType.Default,
      originScreenName: CheckoutFlowScreenName.BuyerMakeOffer,
      buyerEventBaseParams:
        buyerEventBaseParams ?? generateBaseBuyerEventParamsFromListing(listing, user?.id),
      // After an offer this screen closes too, back to the item.
      onOfferMade: () => closeScreen(),
    });
  }

  return { run, error, clearError: () => setError(undefined) };
}
