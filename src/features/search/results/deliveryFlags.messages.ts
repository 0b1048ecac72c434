import { defineMessages } from 'react-intl';

export const deliveryFlagsMessages = defineMessages({
  all: {
    id: 'search.deliveryFlagsSelector.All',
    defaultMessage: 'All',
    description: 'Tab over results: things to pick up and things that are shipped',
  },
  pickup: {
    id: 'search.deliveryFlagsSelector.Pickup',
    defaultMessage: 'Pickup',
    description: 'Tab over results: things to pick up',
  },
  shipping: {
    id: 'search.deliveryFlagsSelector.Shipping',
    defaultMessage: 'Shipping',
    description: 'Tab over results: things that are shipped',
  },
});
