import { defineMessage, defineMessages } from 'react-intl';

export const bannerMessages = defineMessages({
  makeOffer: {
    id: 'chat.shipsForBanner.makeOffer',
    defaultMessage: 'Make offer',
    description: 'Opens the checkout, where a buyer offers a price for a shipped item',
  },
  buyNow: {
    id: 'chat.shipsForBanner.buyNow',
    defaultMessage: 'Buy Now',
    description: 'Opens the checkout for a shipped item',
  },
  sellFaster: {
    id: 'promotedProducts.valueProp.sell2xFaster',
    defaultMessage: 'Sell 2x faster',
    description: 'Button that leads to the promotion of an item',
  },
  twiceAsLikely: {
    id: 'promotedProducts.valueProp.twiceAsLikelyToSell',
    defaultMessage: 'Twice as likely to sell',
    description: 'Why a seller would promote an item',
  },
});

export const shipsForMessage = defineMessage<{ price: string }>({
  id: 'chat.shipsForBanner.shipsFor',
  defaultMessage: 'Ships for {price}',
  description: 'Says in a conversation what it costs to have the item sent',
});

export const shipByMessage = defineMessage<{ date: string }>({
  id: 'chat.shipByBanner.shipBy',
  defaultMessage: 'Ship by {date}',
  description: 'Says in a conversation until when a seller has to send the item',
});
