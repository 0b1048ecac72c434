import { defineMessages } from 'react-intl';

export const priceMessages = defineMessages({
  placeholder: {
    id: 'post-flow.price-input-placeholder',
    defaultMessage: '$0',
    description: 'Stands in the empty field for the price',
  },
  label: {
    id: 'post-flow.price-input-label',
    defaultMessage: 'Price',
    description: 'Names the field for the price to screen readers',
  },
  firm: {
    id: 'post-flow.firm-price-toggle',
    defaultMessage: 'Firm on price',
    description: 'Switch that tells buyers that the price is not negotiable',
  },
});
