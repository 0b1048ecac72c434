import { defineMessages } from 'react-intl';

export const purchaseMessages = defineMessages({
  pending: {
    id: 'purchase.pending',
    defaultMessage: 'Your payment is pending. You get your purchase once it’s confirmed.',
    description: 'After buying something that the store hasn’t confirmed yet',
  },
});
