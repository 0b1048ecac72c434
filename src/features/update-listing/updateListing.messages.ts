import { defineMessages } from 'react-intl';

const question = 'Heading above what sellers can say about a listing that hasn’t sold for long';
const answer = 'Answer to "Is this item still for sale?"';
const toast = 'Shown for a moment after a seller has said what became of a listing';

export const updateListingMessages = defineMessages({
  title: {
    id: 'myListings.updateListings.screenTitle',
    defaultMessage: 'Update listing',
    description: 'Heading of the page that asks whether something is still for sale',
  },
  expired: {
    id: 'myListings.updateListings.screenTitleV2',
    defaultMessage: 'Listing expired',
    description: 'The same heading in areas where listings end after some time',
  },
  back: {
    id: 'myListings.updateListings.backAccessibilityLabel',
    defaultMessage: 'Go back',
    description: 'Name of the button that leaves the page',
  },
  tryAgain: {
    id: 'myListings.updateListings.tryAgain',
    defaultMessage: 'Please try again',
    description: 'Button that loads the listing again after a failure',
  },
  image: {
    id: 'myListings.updateListings.listingImageAlt',
    defaultMessage: 'Listing image',
    description: 'What a screen reader says of the listing’s photo',
  },
  posted: {
    id: 'myListings.updateListings.dateLabel',
    defaultMessage: 'Posted',
    description: 'Stands before the date on which the listing was posted',
  },
  isForSale: {
    id: 'myListings.updateListings.mainBody',
    defaultMessage: 'Is this item still for sale?',
    description: question,
  },
  isSold: {
    id: 'myListings.updateListings.mainBodySold',
    defaultMessage: 'This item is sold.',
    description: question,
  },
  isArchived: {
    id: 'myListings.updateListings.mainBodyArchived',
    defaultMessage: 'This item is archived.',
    description: question,
  },
  markAvailable: {
    id: 'myListings.updateListings.availableButton',
    defaultMessage: 'Yes, mark available',
    description: answer,
  },
  archive: {
    id: 'myListings.updateListings.archiveButton',
    defaultMessage: 'No, archive it',
    description: answer,
  },
  markSold: {
    id: 'myListings.updateListings.markSoldButton',
    defaultMessage: 'No, mark sold',
    description: answer,
  },
  updated: {
    id: 'myListings.updateListing.updatedToast',
    defaultMessage: 'Listing updated',
    description: toast,
  },
  archived: {
    id: 'myListings.updateListing.archivedToast',
    defaultMessage: 'Listing archived',
    description: toast,
  },
  view: {
    id: 'myListings.updateListing.toastAction',
    defaultMessage: 'View',
    description: 'Button beside that, which opens the listing or the archived ones',
  },
});
