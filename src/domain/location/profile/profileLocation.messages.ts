import { defineMessage, defineMessages } from 'react-intl';

export const updateLocationTitle = defineMessage<{ location: string }>({
  id: 'browse.UpdateLocationDialog.title',
  defaultMessage: 'Update your profile location to {location}?',
  description: 'Update location dialog title',
});

export const updateLocationMessages = defineMessages({
  currentProfile: {
    id: 'browse.UpdateLocationDialog.currentLocationLabel',
    defaultMessage: 'Current profile',
    description: 'Current profile label',
  },
  apply: {
    id: 'browse.UpdateLocationDialog.applyButton',
    defaultMessage: 'Yes, update profile',
    description: 'Apply button text',
  },
  decline: {
    id: 'browse.UpdateLocationDialog.declineButton',
    defaultMessage: 'No, keep current',
    description: 'Decline button text',
  },
  disclaimer: {
    id: 'browse.UpdateLocationDialog.disclaimerMessage',
    defaultMessage: 'This can be changed at any time in account settings.',
    description: 'Disclaimer message that location can be manually changed',
  },
});

export const profileAlertMessages = defineMessages({
  updated: {
    id: 'browse.ProfileAlertToast.toastTitle',
    defaultMessage: 'Profile updated',
    description: 'Says that the profile shows the new place',
  },
  view: {
    id: 'browse.ProfileAlertToast.toastButton',
    defaultMessage: 'View',
    description: 'Opens the account settings',
  },
  failed: {
    id: 'browse.ProfileAlertToast.errorTitle',
    defaultMessage: 'Error updating profile location',
    description: 'Says that the profile still shows the old place',
  },
});
