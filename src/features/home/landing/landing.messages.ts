import { defineMessage, defineMessages } from 'react-intl';

export const landingMessages = defineMessages({
  searchLindora: {
    id: 'browse.LandingPageHeader.searchLindora',
    defaultMessage: 'Search Lindora',
    description: 'Text in the search field of the first page',
  },
  setLocation: {
    id: 'browse.LandingPageHeader.setLocation',
    defaultMessage: 'Set location',
    description: 'Button that asks where to look for things, while no place is known',
  },
  forSale: {
    id: 'browse.LandingPageForSaleHeader.forSale',
    defaultMessage: 'For sale',
    description: 'Heading above the things that people near by sell',
  },
  filters: {
    id: 'browse.LandingPageForSaleHeader.filters',
    defaultMessage: 'Filters',
    description: 'Spoken name of the button that narrows what the first page shows for sale',
  },
});

export const searchAroundMessage = defineMessage<{ place: string }>({
  id: 'browse.LandingPageHeader.searchAround',
  defaultMessage: 'Search location: {place}',
  description: 'Spoken name of the button with the place around which people search',
});
