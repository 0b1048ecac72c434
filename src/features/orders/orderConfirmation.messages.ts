import { defineMessages } from 'react-intl';

export const orderConfirmationMessages = defineMessages({
  title: {
    id: 'order-confirmation.title',
    defaultMessage: 'Thank you!',
    description: 'Heading after something was ordered in a store',
  },
  subtitle: {
    id: 'order-confirmation.subtitle',
    defaultMessage: 'The store has your order and is packing it.',
    description: 'Below "Thank you!"',
  },
  receipt: {
    id: 'order-confirmation.receipt-button',
    defaultMessage: 'View receipt',
    description: 'Opens the page of the order',
  },
});
