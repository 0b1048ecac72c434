import { defineMessages } from 'react-intl';

export const markSoldMessages = defineMessages({
  title: {
    id: 'myListings.listingListItem.markSoldDialogTitle',
    defaultMessage: 'Mark listing as sold',
    description: 'Question before a listing is marked as sold',
  },
  description: {
    id: 'myListings.listingListItem.markSoldDialogDescription',
    defaultMessage:
      "This can't be undone. Only do this if you've actually sold the item, either on Lindora or elsewhere. Continue?",
    description: 'Explains the question before a listing is marked as sold',
  },
  markSold: {
    id: 'myListings.listingListItem.markSoldTitle',
    defaultMessage: 'Mark sold',
    description: 'Button that marks one of the seller’s own listings as sold',
  },
  justSold: {
    id: 'myListings.archive.justSold',
    defaultMessage: 'This was just sold',
    description:
      'Shown in place of "Archived" to sellers whose item was bought a moment before they archived it',
  },
});
