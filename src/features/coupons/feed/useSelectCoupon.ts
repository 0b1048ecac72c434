import type { Coupon } from '../Coupon';
import { useCouponsFeed } from './CouponsFeedContext';

/** Opens a coupon's first offer, after `track` was told which it is. Without an offer there is nothing to open. */
export function useSelectCoupon(coupon: Coupon) {
  const { setSelectedCouponData } = useCouponsFeed();
  return (track: (couponId: string, offerId: string) => void) => {
    const offer = coupon.offers?.[0];
    if (!offer) return;
    track(coupon.id, offer.id);
    setSelectedCouponData({ selectedCoupon: coupon, selectedCouponOffer: offer });
  };
}
