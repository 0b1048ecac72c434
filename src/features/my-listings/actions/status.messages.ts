import { defineMessages } from 'react-intl';

export const statusMessages = defineMessages({
  archiving: {
    id: 'my-listings.MyListingsList.archiving',
    defaultMessage: 'Archiving...',
    description: 'Shown while listings are being archived',
  },
  archived: {
    id: 'my-listings.MyListingsList.archived',
    defaultMessage: 'Archived',
    description: 'Shown when listings have been archived',
  },
  unarchiving: {
    id: 'my-listings.MyListingsList.unarchiving',
    defaultMessage: 'Unarchiving...',
    description: 'Shown while listings are being put up for sale again',
  },
  unarchived: {
    id: 'my-listings.MyListingsList.unarchived',
    defaultMessage: 'Unarchived',
    description: 'Shown when listings are for sale again',
  },
  markingSold: {
    id: 'MyListings.markSoldActions.markingSold',
    defaultMessage: 'Marking sold...',
    description: 'Shown while a listing is being marked as sold',
  },
  markedSold: {
    id: 'MyListings.markSoldActions.markedSold',
    defaultMessage: 'Marked sold',
    description: 'Shown when a listing has been marked as sold',
  },
});
