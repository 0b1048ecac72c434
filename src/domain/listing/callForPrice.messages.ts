import { defineMessage } from 'react-intl';

export const callForPriceMessage = defineMessage({
  id: 'listing-detail.call-for-price',
  defaultMessage: 'Call for price',
  description: 'In the place of the price, where a dealer tells it on the phone only',
});
