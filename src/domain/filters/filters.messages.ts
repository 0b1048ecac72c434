import { defineMessages } from 'react-intl';

export const filtersMessages = defineMessages({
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
