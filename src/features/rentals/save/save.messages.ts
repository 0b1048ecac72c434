import { defineMessages } from 'react-intl';

export const saveMessages = defineMessages({
  saved: {
    id: 'rentals.rentalsSavedToast',
    defaultMessage: 'Rental saved',
    description: 'Shown for a moment after somebody has put a home aside',
  },
  removed: {
    id: 'rentals.rentalsRemovedToast',
    defaultMessage: 'Rental removed',
    description: 'Shown for a moment after somebody has given up a saved home',
  },
  manage: {
    id: 'rentals.toastButtonManage',
    defaultMessage: 'Manage',
    description: 'Button beside "Rental saved" that opens all saved homes',
  },
  saveLabel: {
    id: 'rentals.SaveButton.label',
    defaultMessage: 'Save this home',
    description: 'Screen reader name of the heart that puts a home aside',
  },
});
