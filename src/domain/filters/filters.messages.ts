import { defineMessages } from 'react-intl';

export const filtersMessages = defineMessages({
  pickupAndShipping: {
    id: 'filters.deliverySuffix.pickupAndShipping',
    defaultMessage: 'plus shipping',
    description: 'Follows a place and a distance: the feed also shows what can be shipped from elsewhere',
  },
  pickupOnly: {
    id: 'filters.deliverySuffix.pickupOnly',
    defaultMessage: 'pickup only',
    description: 'Follows a place and a distance: the feed shows nothing that has to be shipped',
  },
  shippingOnly: {
    id: 'filters.deliverySuffix.shippingOnly',
    defaultMessage: 'shipping only',
    description: 'Follows "Nationwide, ": the feed shows only what can be shipped',
  },
  range: {
    id: 'filters.selection.range',
    defaultMessage: '{minimum} to {maximum}',
    description: 'What is chosen in a range, as in "$10 to $50"',
  },
  from: {
    id: 'filters.selection.from',
    defaultMessage: 'From {minimum}',
    description: 'What is chosen in a range without an upper end',
  },
  upTo: {
    id: 'filters.selection.upTo',
    defaultMessage: 'Up to {maximum}',
    description: 'What is chosen in a range without a lower end',
  },
});
