import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const locationErrorMessages = defineMessages({
  title: {
    id: 'filter.LocationDialogError.errorHeader',
    defaultMessage: "We can't find your location",
    description: 'Title of the page that stands in for the choice of a place',
  },
  refresh: {
    id: 'filter.LocationDialogError.errorOpening',
    defaultMessage: 'First, try refreshing the page and tapping the location again.',
    description: 'Above what else might help',
  },
  allow: {
    id: 'filter.LocationDialogError.allowBold',
    defaultMessage: 'Allow',
    description: "A browser's button",
  },
  grantPermissions: {
    id: 'filter.LocationDialogError.grantPermissionsBold',
    defaultMessage: 'Grant Permissions',
    description: "A browser's button",
  },
  gotIt: {
    id: 'filter.LocationDialogError.errorButton',
    defaultMessage: 'Got it',
    description: 'Closes the dialog',
  },
  gotItHint: {
    id: 'filter.LocationDialogError.errorDescription',
    defaultMessage: 'Tapping this button will close the popup window and return you to the original page',
    description: 'Describes "Got it" to screen readers',
  },
});

export const locationPermissionMessage = defineMessage<{
  allow: string;
  grantPermissions: string;
  bold: MessageTag;
}>({
  id: 'filter.LocationDialogError.errorMessage',
  defaultMessage:
    'Make sure you click "<bold>{allow}</bold>" or "<bold>{grantPermissions}</bold>" if your browser asks for your location. You can always enter a ZIP code on the location screen.',
  description:
    'Main error messaging which requires two translated string parameters of {allow} and {grantPermissions}',
});

export const setLocationMessages = defineMessages({
  title: {
    id: 'profile.SetLocationDialog.title',
    defaultMessage: 'Set Location',
    description: 'Set location dialog title',
  },
  apply: {
    id: 'profile.SetLocationDialog.applyButton',
    defaultMessage: 'Apply',
    description: 'Apply button text',
  },
});
