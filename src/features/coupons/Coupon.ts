import type { CouponTileFragment } from '@/graphql/generated/coupons';

export type Coupon = NonNullable<CouponTileFragment['coupon']>;
export type CouponLocation = NonNullable<Coupon['locations']>[number];
export type CouponOfferData = NonNullable<Coupon['offers']>[number];
