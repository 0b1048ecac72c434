import { defineMessages } from 'react-intl';

export const offerPriceMessages = defineMessages({
  title: {
    id: 'make_offer_screen.screen_title',
    defaultMessage: 'Make an offer',
    description: 'Title of the screen on which a buyer names a price',
  },
  offer: {
    id: 'make_offer_screen.offer_label',
    defaultMessage: 'Your offer',
    description: 'Names the field for the price that a buyer offers',
  },
  belowMinimum: {
    id: 'make_offer_screen.below_min_shipping_price_error',
    defaultMessage: 'Offers for shipped items start at $',
    description: 'The lowest possible amount follows directly',
  },
  aboveMaximum: {
    id: 'make_offer_screen.exceeded_max_shipping_price_error',
    defaultMessage: 'Offers for shipped items end at $',
    description: 'The highest possible amount follows directly',
  },
  empty: {
    id: 'make_offer_screen.price_empty_error',
    defaultMessage: 'Please enter a price.',
    description: 'For an offer without an amount',
  },
});
