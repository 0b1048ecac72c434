import { defineMessages } from 'react-intl';

export const savedMessages = defineMessages({
  title: {
    id: 'rentals.SavedRentalsScreen.title',
    defaultMessage: 'Saved rentals',
    description: 'Title of the homes that somebody has put aside',
  },
  error: {
    id: 'rentals.SavedRentalsScreen.error',
    defaultMessage: 'Error fetching latest rentals',
    description: 'Shown for a moment over the saved homes that are there already',
  },
  retry: {
    id: 'rentals.SavedRentalsScreen.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads the saved homes again',
  },
  imageAlt: {
    id: 'rentals.SavedRentalTile.imageAlt',
    defaultMessage: 'Saved rental thumbnail',
    description: 'Screen reader name of the small photo of a saved home',
  },
  delete: {
    id: 'rentals.SavedRentalTile.delete',
    defaultMessage: 'Delete',
    description: 'Button that gives up a saved home',
  },
  deleteTitle: {
    id: 'rentals.useDeleteSavedRentalDialog.deleteRentalTitle',
    defaultMessage: 'Delete rental',
    description: 'Title of the question whether a saved home is to be given up',
  },
  deleteDescription: {
    id: 'rentals.useDeleteSavedRentalDialog.deleteRentalDescription',
    defaultMessage: "Are you sure you want to delete this Rental? This can't be undone.",
    description: 'The question whether a saved home is to be given up',
  },
  deleteAction: {
    id: 'rentals.useDeleteSavedRentalDialog.deleteRentalAction',
    defaultMessage: 'Confirm',
    description: 'Gives up a saved home',
  },
  emptyTitle: {
    id: 'rentals.savedRentalsEmptyState.title',
    defaultMessage: 'No saved rentals',
    description: 'In place of saved homes while there are none',
  },
  emptyDescription: {
    id: 'rentals.savedRentalsEmptyState.description',
    defaultMessage:
      "When you save a rental to this list, you'll see it here. Go find rentals to save to this list.",
    description: 'Below "No saved rentals"',
  },
  emptyAction: {
    id: 'rentals.savedRentalsEmptyState.action',
    defaultMessage: 'Find a rental',
    description: 'Button that leads to all homes for rent',
  },
});
