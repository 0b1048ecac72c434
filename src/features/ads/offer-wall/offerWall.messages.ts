import { defineMessages } from 'react-intl';

export const offerWallMessages = defineMessages({
  title: {
    id: 'offerWallScreen.title',
    defaultMessage: 'OfferWall',
    description: 'Title of the page with offers of partners',
  },
  loading: {
    id: 'offerWallScreen.loading',
    defaultMessage: 'Loading...',
    description: 'While the page with offers of partners loads',
  },
});
