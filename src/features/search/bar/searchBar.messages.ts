import { defineMessages } from 'react-intl';

export const searchBarMessages = defineMessages({
  cancel: {
    id: 'unifiedHomeScreen.searchBar.cancel',
    defaultMessage: 'Cancel',
    description: 'Button beside the search field that leaves the search',
  },
  clear: {
    id: 'unifiedHomeScreen.searchBar.clear',
    defaultMessage: 'Clear search',
    description: 'Screen reader name of the cross in the search field, which empties it',
  },
  forSale: {
    id: 'unifiedHomeScreen.searchBar.placeholder.forSale',
    defaultMessage: 'Search items for sale',
    description: 'Text in the empty search field',
  },
  jobs: {
    id: 'unifiedHomeScreen.searchBar.placeholder.jobs',
    defaultMessage: 'Search jobs',
    description: 'Text in the empty search field',
  },
  services: {
    id: 'unifiedHomeScreen.searchBar.placeholder.services',
    defaultMessage: 'Search services',
    description: 'Text in the empty search field',
  },
  localEvents: {
    id: 'unifiedHomeScreen.searchBar.placeholder.localEvents',
    defaultMessage: 'Search local events',
    description: 'Text in the empty search field',
  },
  rentals: {
    id: 'unifiedHomeScreen.searchBar.placeholder.rentals',
    defaultMessage: 'Search rentals by location',
    description: 'Text in the empty search field',
  },
  coupons: {
    id: 'unifiedHomeScreen.searchBar.placeholder.coupons',
    defaultMessage: 'Search coupons',
    description: 'Text in the empty search field',
  },
  community: {
    id: 'unifiedHomeScreen.searchBar.placeholder.community',
    defaultMessage: 'Search community',
    description: 'Text in the empty search field',
  },
  localNews: {
    id: 'unifiedHomeScreen.searchBar.placeholder.localNews',
    defaultMessage: 'Search local news',
    description: 'Text in the empty search field',
  },
});
