import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const verifiedCheckoutMessages = defineMessages({
  title: {
    id: 'item-detail.ItemDetailAutosVerifiedCheckout.title',
    defaultMessage: 'Verified Checkout Available',
    description: 'Heading on the page of a car that can be paid for online',
  },
  bulletPointOne: {
    id: 'item-detail.ItemDetailAutosVerifiedCheckout.bulletPointOne',
    defaultMessage: 'Pay online and skip the DMV while Caramel transfers title and registration.',
    description: 'What speaks for the checkout; Caramel is the partner that runs it',
  },
  bulletPointTwo: {
    id: 'item-detail.ItemDetailAutosVerifiedCheckout.bulletPointTwo',
    defaultMessage: 'Add financing, protection, and insurance.',
    description: 'What speaks for the checkout',
  },
  getStarted: {
    id: 'item-detail.ItemDetailAutosVerifiedCheckout.getStarted',
    defaultMessage: 'To get started, message the seller.',
    description: 'The checkout begins in the chat with the seller',
  },
});

export const verifiedCheckoutDescription = defineMessage<{ link: MessageTag }>({
  id: 'item-detail.ItemDetailAutosVerifiedCheckout.description',
  defaultMessage:
    'We’ve partnered with Caramel to provide a secure way to buy this car. <link>Learn more</link>',
  description: 'Below the heading; the link opens a page about the partner',
});
