import { defineMessages } from 'react-intl';

export const itemSellerRowMessages = defineMessages({
  autoDealer: {
    id: 'listings.ItemSellerRow.autoDealerTitle',
    defaultMessage: 'Verified Auto Dealer',
    description: 'Kind of seller, below the name',
  },
  bhphDealer: {
    id: 'listings.ItemSellerRow.bhphDealerTitle',
    defaultMessage: 'Verified Low Credit Financing',
    description: 'Kind of seller, below the name: a car dealer who also lends the money',
  },
  proSeller: {
    id: 'listings.ItemSellerRow.proSellerTitle',
    defaultMessage: 'Verified Local Business',
    description: 'Kind of seller, below the name',
  },
  joinedShort: {
    id: 'listings.ItemSellerRow.joinedShort',
    defaultMessage: 'Joined',
    description: 'Stands before the month in which somebody joined',
  },
});
