import { createContext, useContext } from 'react';
import type { Coupon, CouponOfferData } from '../Coupon';

export interface SelectedCouponData {
  selectedCoupon: Coupon;
  selectedCouponOffer: CouponOfferData;
}

interface CouponsFeed extends Partial<SelectedCouponData> {
  /** Opens the sheet with the offer; null closes it. */
  setSelectedCouponData: (data: SelectedCouponData | null) => void;
}

export const CouponsFeedContext = createContext<CouponsFeed | null>(null);

/** The coupon that people look at more closely. */
export function useCouponsFeed(): CouponsFeed {
  const feed = useContext(CouponsFeedContext);
  if (!feed) throw new Error('useCouponsFeed needs a CouponsFeedProvider above it');
  return feed;
}
