import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { usePromote } from '../usePromote';
import { describePromo } from './promoEvents';
import type { ListingPromo } from './SellFasterScreenContent';
import type { SellFasterParams } from './useListingToPromote';

/** Buys some days of promotion for a listing, and reports the purchase. */
export function useBuyPromo(
  { listingId }: SellingListingFragment,
  { originScreen = '', fetchUponSuccess }: Pick<SellFasterParams, 'originScreen' | 'fetchUponSuccess'>,
) {
  const promote = usePromote();
  const sendBeacon = useBeaconEventCallback();

  return (promo: ListingPromo) =>
    promote({
      what: { promoType: promo.promoType, listingId },
      fetchUponSuccess,
      report: () => {
        const { type, length } = describePromo(promo.promoType);
        const price = getPaymentsByOS(promo)?.priceToDisplay ?? '';
        LDAnalyticsPromotions.logAlaCartePurchase(type, price, length, originScreen);
        sendBeacon('SELLER_PROMOTE_PURCHASE', { promoType: type, price });
      },
    });
}
