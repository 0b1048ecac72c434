import { useEffect, useEffectEvent } from 'react';
import type { SummaryShippingTransactionQuery } from '@/graphql/generated/shipping-transaction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ShippingOfferType } from '@/navigation/routes/shipping';
import type { DiscussionListingView, DiscussionProfileView } from '../discussion/transformDiscussion';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { useBaseBuyerEventParams } from '../useBaseBuyerEventParams';
import { ShipByBanner } from './ShipByBanner';
import { ShipsForBanner } from './ShipsForBanner';

type Summary = NonNullable<SummaryShippingTransactionQuery['getSummaryShippingTransaction']>;

interface ShippingInfoBannerProps {
  shippingContext: NonNullable<Summary['shippingContext']>;
  showBuyerBanner: boolean;
  showSellerBanner: boolean;
  listing: DiscussionListingView;
  seller: DiscussionProfileView | null;
  testId: string;
}

/** What a conversation can lead to when the item goes by parcel. */
export function ShippingInfoBanner({
  shippingContext: { buyNowEnabled, shippingCost, shippingDeadline },
  showBuyerBanner,
  showSellerBanner,
  listing,
  seller,
  testId,
}: ShippingInfoBannerProps) {
  const analytics = useChatAnalytics();
  const buyerEventBaseParams = useBaseBuyerEventParams();
  const isStore = listing.isMerchantItem === true;
  const canBuyNow = isStore || buyNowEnabled === true;
  // Offers can't be made to stores, which take orders instead.
  const canMakeOffer = !isStore && !(listing.isFirmOnPrice && canBuyNow);

  const logShow = useEffectEvent(() => {
    if (!showBuyerBanner) return;
    if (canBuyNow) analytics.logShowBuyNow();
    if (canMakeOffer) analytics.logShowMakeOffer();
  });
  useEffect(() => logShow(), [canBuyNow, canMakeOffer, showBuyerBanner]);

  const openCheckout = (offerType: ShippingOfferType) =>
    LDNavigation.navigateToRoute(LDNavigableRoute.ShippingOffer, {
      listing: {
        ...listing,
        listingId: listing.id,
        id: listing.itemId,
        ownerId: seller?.id,
        photos: listing.photos?.map(({ list }) => ({ list, detailSquare: list })),
      },
      sellerName: seller?.name,
      offerType,
      navigateToChat: false,
      buyerEventBaseParams,
    });

  return (
    <>
      {showBuyerBanner && (
        <ShipsForBanner
          shippingPrice={shippingCost ?? '0'}
          onMakeOffer={
            canMakeOffer
              ? () => {
                  analytics.logClickMakeOffer();
                  openCheckout(ShippingOfferType.Default);
                }
              : undefined
          }
          onBuyNow={
            canBuyNow
              ? () => {
                  analytics.logClickBuyNow();
                  openCheckout(isStore ? ShippingOfferType.Merchant : ShippingOfferType.BuyNow);
                }
              : undefined
          }
          testId={`${testId}.ShipsForBanner`}
        />
      )}
      {showSellerBanner && shippingDeadline && (
        <ShipByBanner date={shippingDeadline} testId={`${testId}.ShipByBanner`} />
      )}
    </>
  );
}
