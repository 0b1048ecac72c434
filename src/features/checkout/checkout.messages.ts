import { defineMessage, defineMessages } from 'react-intl';

export const checkoutMessages = defineMessages({
  editPrice: {
    id: 'shipping_offer_screen.edit_price',
    defaultMessage: 'Change your offer',
    description: 'Link below the amounts of an offer',
  },
  paymentMethod: {
    id: 'shipping_offer_screen.payment_method_label',
    defaultMessage: 'Payment method',
    description: 'Stands above what the buyer pays with',
  },
  paymentMethodError: {
    id: 'shipping_offer_screen.payment-method-error',
    defaultMessage: 'Please choose how to pay.',
    description: 'Stands in place of a payment method when somebody tries to go on without one',
  },
  sellerAnswers: {
    id: 'shipping_offer_screen.seller_answers',
    defaultMessage: 'You’re only charged if the seller accepts.',
    description: 'Above the button that sends an offer',
  },
  sendOffer: {
    id: 'shipping_offer_screen.send_offer_button',
    defaultMessage: 'Send offer',
    description: 'Sends the seller an offer for an item that is shipped',
  },
  placeOrder: {
    id: 'shipping_offer_screen.place_order_button',
    defaultMessage: 'Place order',
    description: 'Buys an item of a store',
  },
  paymentProcessing: {
    id: 'shipping_offer_screen.payment_processing',
    defaultMessage: 'Paying',
    description: 'Shown while a payment runs',
  },
  orderProcessing: {
    id: 'shipping_offer_screen.order_processing',
    defaultMessage: 'Placing your order',
    description: 'Shown while an order is being placed',
  },
  sendingOffer: {
    id: 'shipping_offer_screen.sending_offer',
    defaultMessage: 'Sending your offer',
    description: 'Shown while an offer is being sent',
  },
  paymentComplete: {
    id: 'shipping_offer_screen.payment_complete',
    defaultMessage: 'It’s yours',
    description: 'Shown for a moment when an item has been bought and paid for',
  },
  orderComplete: {
    id: 'shipping_offer_screen.order_complete',
    defaultMessage: 'Order placed',
    description: 'Shown for a moment when a store has got the order',
  },
  offerSent: {
    id: 'shipping_offer_screen.offer_sent',
    defaultMessage: 'Offer sent',
    description: 'Shown for a moment when an offer has reached the seller',
  },
  changedTitle: {
    id: 'shipping_offer_screen.changed_title',
    defaultMessage: 'Something has changed',
    description: 'Heads the message to a buyer who was about to pay',
  },
  changedText: {
    id: 'shipping_offer_screen.changed_text',
    defaultMessage:
      'Please look at the price, the address and the payment method again. You haven’t been charged.',
    description: 'Tells a buyer who was about to pay that the page shows other terms now',
  },
  earlierOfferTitle: {
    id: 'shipping_offer_screen.earlier_offer_title',
    defaultMessage: 'The seller took your earlier offer',
    description: 'Heads the message to a buyer who was about to change an offer',
  },
  changedItem: {
    id: 'shipping_offer_screen.changed_item',
    defaultMessage:
      'The seller has changed the title, the description or the photos. Please look at the item again. You haven’t been charged.',
    description: 'Tells a buyer who was about to pay that the item isn’t described as before',
  },
});

export const earlierOfferMessage = defineMessage<{ total: string }>({
  id: 'shipping_offer_screen.earlier_offer_text',
  defaultMessage: 'It’s yours for {total} with shipping.',
  description: 'Tells a buyer who was about to change an offer what they have paid',
});

export const lowerPriceMessage = defineMessage<{ price: string }>({
  id: 'shipping_offer_screen.lower_price',
  defaultMessage: 'The seller asks only {price} now. You haven’t been charged.',
  description: 'Tells a buyer who was about to offer more that the item costs less than before',
});

export const payMessage = defineMessage<{ total: string }>({
  id: 'shipping_offer_screen.pay_button',
  defaultMessage: 'Pay {total}',
  description: 'Buys an item at its price',
});
