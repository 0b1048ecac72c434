import { defineMessages } from 'react-intl';

export const sellerMessages = defineMessages({
  title: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.seller.title',
    defaultMessage: 'Sell with Lindora Verified Checkout',
    description: 'Title of the notice that tells the seller of a car about the secure payment',
  },
  body: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.seller.body',
    defaultMessage:
      'Once you and the buyer agree on a price and are ready to move forward, use Verified Checkout to securely complete the sale.',
    description: 'Text of the notice that tells the seller of a car about the secure payment',
  },
  action: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.seller.actionText',
    defaultMessage: 'Learn more',
    description: 'Button of the notice that tells the seller of a car about the secure payment',
  },
});

export const buyerMessages = defineMessages({
  title: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.buyer.title',
    defaultMessage: 'Buy with Verified Checkout — powered by Caramel',
    description: 'Title of the notice that tells the buyer of a car about the secure payment',
  },
  body: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.buyer.body',
    defaultMessage:
      'Once you and the seller agree on a price, use Verified Checkout to:\n  •  Pay securely online\n  •  Explore monthly payment options\n  •  Skip the DMV',
    description: 'Text of the notice that tells the buyer of a car about the secure payment',
  },
  action: {
    id: 'autos.chat.verifiedCheckoutSystemMessage.buyer.actionText',
    defaultMessage: 'Learn more',
    description: 'Button of the notice that tells the buyer of a car about the secure payment',
  },
});
