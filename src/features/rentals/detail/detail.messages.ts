import { defineMessages } from 'react-intl';

export const detailMessages = defineMessages({
  back: {
    id: 'rentals.RentalDetailScreenHeader.backLabel',
    defaultMessage: 'Back',
    description: 'Screen reader name of the button that leaves the page of a home',
  },
  share: {
    id: 'rentals.RentalDetailScreenHeader.shareLabel',
    defaultMessage: 'Share',
    description: 'Share button accessibility label',
  },
  shareMessage: {
    id: 'rentals.useShareRental.shareRentalMessage',
    defaultMessage: 'Check out this rental on Lindora.',
    description: 'Precedes the address of a home that somebody shares',
  },
  tryAgain: {
    id: 'myListings.updateListings.tryAgain',
    defaultMessage: 'Please try again',
    description: 'Button that loads again what has failed',
  },
  notFoundTitle: {
    id: 'rentalNotFoundTitle',
    defaultMessage: 'Rental not found',
    description: 'In place of a home that is gone',
  },
  notFoundDescription: {
    id: 'rentalNotFoundDescription',
    defaultMessage: 'This rental is no longer available',
    description: 'Below "Rental not found"',
  },
  findOthers: {
    id: 'findOtherRentals',
    defaultMessage: 'Find other rentals',
    description: 'Button that leads from a home that is gone to all others',
  },
  unavailableTitle: {
    id: 'rentals.useUnavailableRentalDialog.unavailableUnitTitle',
    defaultMessage: 'Unit unavailable',
    description: 'Title of the dialog over another home of the same building',
  },
  unavailableDescription: {
    id: 'rentals.useUnavailableRentalDialog.unavailableRentalDescription',
    defaultMessage:
      'The unit you’re looking for is no longer available. Here are other units available in this building.',
    description: 'Says why another home is shown than the one that was opened',
  },
  unavailableAction: {
    id: 'rentals.useUnavailableRentalDialog.unavailableRentalAction',
    defaultMessage: 'OK',
    description: 'Closes the dialog about a home that is gone',
  },
  contactAgent: {
    id: 'RentalDetailScreenFooter.button',
    defaultMessage: 'Contact agent',
    description: 'Button that writes to whoever lets the home',
  },
});
