import { defineMessages } from 'react-intl';

export const shippingOfferMessages = defineMessages({
  buyNow: {
    id: 'shipping_offer_screen.buy_now_offer_screen_title',
    defaultMessage: 'Buy now',
    description: 'Title of the page on which people buy a shipped item at its price',
  },
  makeOffer: {
    id: 'shipping_offer_screen.shipping_offer_screen_title',
    defaultMessage: 'Make an offer',
    description: 'Title of the page on which people offer a price for a shipped item',
  },
});
