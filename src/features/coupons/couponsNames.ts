import { ownNames, type ValueOf } from '@/analytics/ownNames';

/** One event tells all that people do with coupons. */
export const CouponsUIEventType = 'coupons_ui_event';

export const CouponsScreenNames = { Browse: 'coupons_browse' } as const;

export const CouponsElementNames = ownNames(
  'EndOfFeed',
  'CompanyLogo',
  'CompanyName',
  'CouponTile',
  'CouponOffer',
  'UseCouponButton',
  'RedeemSheet',
  'CouponLocation',
);
export type CouponsElementNames = ValueOf<typeof CouponsElementNames>;
