import { defineMessages } from 'react-intl';

export const promotionMessages = defineMessages({
  vantaro: {
    id: 'my-listings.MyListingsPromotionBanner.vantaro.title',
    defaultMessage: 'Sell more. Sell faster.',
    description: 'Banner above the seller’s listings that leads to the subscription to promotions',
  },
  hvs: {
    id: 'my-listings.MyListingsPromotionBanner.hvs.title',
    defaultMessage: 'HVS Banner.',
    description: 'Banner above the listings of sellers with very many of them',
  },
  results: {
    id: 'MyListings.MyListingsList.promotionResults',
    defaultMessage: 'Promotion Results',
    description: 'Leads to how promoted listings have done',
  },
});
