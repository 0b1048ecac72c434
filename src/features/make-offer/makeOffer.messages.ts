import { defineMessage, defineMessages } from 'react-intl';

export const makeOfferMessages = defineMessages({
  placeholder: {
    id: 'make_offer_screen.offer_hint',
    defaultMessage: '$0',
    description: 'Stands in the empty field for the price',
  },
  lowOffer: {
    id: 'make_offer_screen.low_offer_warning',
    defaultMessage: 'This is less than half of the asking price.',
    description: 'Hint below the price that a buyer offers',
  },
  shipToMe: {
    id: 'make_offer_screen.ship_to_me_button',
    defaultMessage: 'Ship to me',
    description: 'Goes on to the checkout, where the item is offered for with shipping',
  },
  send: {
    id: 'make_offer_screen.make_offer_button',
    defaultMessage: 'Make offer',
    description: 'Sends the offer to the seller',
  },
  sent: {
    id: 'make_offer_screen.offer_sent_text',
    defaultMessage: 'Offer sent',
    description: 'Shown for a moment when the offer has reached the seller',
  },
});

export const askingPriceMessage = defineMessage<{ price: string }>({
  id: 'make_offer_screen.asking_price',
  defaultMessage: 'Asking price: {price}',
  description: 'Below the title of the item for which a buyer makes an offer',
});

export const pendingOfferMessage = defineMessage<{ price: string }>({
  id: 'make_offer_screen.pending_offer',
  defaultMessage: 'You offered {price}',
  description: 'Below the asking price while the seller hasn’t answered. Another offer takes its place',
});
