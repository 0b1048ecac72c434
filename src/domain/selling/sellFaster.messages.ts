import { defineMessages } from 'react-intl';

export const sellFasterMessages = defineMessages({
  sell2xFaster: {
    id: 'promotedProducts.valueProp.sell2xFaster',
    defaultMessage: 'Sell 2x faster',
    description: 'Button that leads to promoting a listing',
  },
  twiceAsLikelyToSell: {
    id: 'promotedProducts.valueProp.twiceAsLikelyToSell',
    defaultMessage: 'Twice as likely to sell',
    description: 'Why a seller should promote a listing',
  },
});
