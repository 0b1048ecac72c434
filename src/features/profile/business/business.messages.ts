import { defineMessages } from 'react-intl';

export const businessMessages = defineMessages({
  browseAllItems: {
    id: 'public-profile.inventory-row.browse-all-items',
    defaultMessage: 'Browse all items',
    description: 'Opens all that a business sells',
  },
  about: {
    id: 'public-profile.about',
    defaultMessage: 'About',
    description: 'Heading above what a business tells about itself',
  },
  subPrimeDealer: {
    id: 'public-profile.subprime-autos-dealer',
    defaultMessage: 'Buy here, pay here dealer',
    description: 'Below the name of a car dealer who lends the money for the car',
  },
  dealer: {
    id: 'public-profile.verified-autos-dealer',
    defaultMessage: 'Verified Auto Dealer',
    description: 'Below the name of a car dealer',
  },
  localBusiness: {
    id: 'public-profile.verified-local-business',
    defaultMessage: 'Verified Local Business',
    description: 'Below the name of a shop in town',
  },
});
