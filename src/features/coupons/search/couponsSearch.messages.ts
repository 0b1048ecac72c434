import { defineMessages } from 'react-intl';

export const couponsSearchMessages = defineMessages({
  inCoupons: {
    id: 'coupons.CouponsFeedScreen.inCouponsSuffix',
    defaultMessage: 'in coupons',
    description: 'Stands after the keyword of a search for coupons',
  },
  comingSoon: {
    id: 'coupons.CouponsSearchEmptyState.emptyState',
    defaultMessage: 'Coupon search\ncoming soon!',
    description: 'In place of the coupons that a search finds',
  },
});
