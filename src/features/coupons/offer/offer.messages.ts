import { defineMessage, defineMessages } from 'react-intl';

export const expiresMessages = {
  offer: defineMessage<{ date: string }>({
    id: 'coupons.CouponOffer.expires',
    defaultMessage: 'Expires {date}',
    description: 'The last day of a coupon, below what it gives',
  }),
  details: defineMessage<{ date: string }>({
    id: 'coupons.CouponOfferDetails.expires',
    defaultMessage: 'Expires {date}',
    description: 'The last day of a coupon, as people show it in the shop',
  }),
};

export const offerMessages = defineMessages({
  openMap: {
    id: 'coupons.CouponOffer.openMap',
    defaultMessage: 'Show on a map',
    description: 'Name of the button that shows one of a company’s shops on a map',
  },
  chooseLocation: {
    id: 'coupons.CouponOffer.chooseLocation',
    defaultMessage: 'Choose another location',
    description: 'Name of the button that lists all shops of a company',
  },
});

export const locationsMessage = defineMessage<{ count: number }>({
  id: 'coupons.CompanyInformation.locations',
  defaultMessage: '{count, plural, =0 {} one {} other {# locations}}',
  description: 'How many shops a company has, below its name',
});

export const redeemAtMessage = defineMessage({
  id: 'coupons.CouponOfferDetails.redeemAt',
  defaultMessage: 'Redeem at:',
  description: 'Stands above the shop that takes the coupon',
});

export const couponIdMessage = defineMessage<{ id: string; randomNumber: string; year: string }>({
  id: 'coupons.CouponOfferDetails.couponId',
  defaultMessage: 'Coupon ID: {id}-{randomNumber} | © Valpak, {year}',
  description: 'Small print by which the shop tells coupons apart',
});

export const sheetMessages = defineMessages({
  close: {
    id: 'coupons.CouponOfferBottomSheet.closeButton',
    defaultMessage: 'Close',
    description: 'Button that puts a coupon away after it was shown in the shop',
  },
  save: {
    id: 'coupons.CouponOfferBottomSheet.saveButton',
    defaultMessage: 'Save',
    description: 'Button that keeps the shop chosen for a coupon',
  },
  locationTitle: {
    id: 'coupons.CouponOfferBottomSheet.locationTitle',
    defaultMessage: 'Business locations',
    description: 'Title of the list of a company’s shops',
  },
});
