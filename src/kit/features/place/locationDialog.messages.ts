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

export const locationSettingsMessages = defineMessages({
  title: {
    id: 'filter.LocationDialogSettingsPage.settingsHeader',
    defaultMessage: 'Location',
    description: 'Title of the dialog that says where to search',
  },
  delivery: {
    id: 'filter.LocationDialogSettingsPage.deliveryMethod',
    defaultMessage: 'Delivery Method',
    description: 'Title of the choice between pickup and shipping',
  },
  deliveryHint: {
    id: 'filter.LocationDialogSettingsPage.deliveryHeaderSubtitle',
    defaultMessage: 'Shipping to continental 48 states, excluding Arkansas',
    description: 'Below "Delivery Method"',
  },
  deliveryLabel: {
    id: 'filter.LocationDialogSettingsPage.deliveryAriaLabel',
    defaultMessage: 'Location Filter Delivery Method',
    description: 'Names the choice for screen readers',
  },
  zipCode: {
    id: 'filter.LocationDialogSettingsPage.zipCodeHeader',
    defaultMessage: 'ZIP Code',
    description: 'Title of the row that shows the place',
  },
  zipCodeLabel: {
    id: 'filter.LocationDialogSettingsPage.zipCodeAriaLabel',
    defaultMessage: 'Change your location',
    description: 'Names the row for screen readers',
  },
  distance: {
    id: 'filter.LocationDialogSettingsPage.distanceHeader',
    defaultMessage: 'Distance',
    description: 'Title of the choice how far around the place to search',
  },
  distanceLabel: {
    id: 'filter.LocationDialogSettingsPage.distanceAriaLabel',
    defaultMessage: 'Location Filter Search Distance',
    description: 'Names the choice for screen readers',
  },
  seeListings: {
    id: 'filter.LocationDialogSettingsPage.settingButton',
    defaultMessage: 'See listings',
    description: 'Searches there from now on',
  },
});

export const locationZipCodeMessages = defineMessages({
  title: {
    id: 'filter.LocationDialogZipCodePage.locationHeader',
    defaultMessage: 'ZIP Code',
    description: 'Title of the page for another place',
  },
  apply: {
    id: 'filter.LocationDialogZipCodePage.locationButton',
    defaultMessage: 'Apply',
    description: 'Takes the place over',
  },
  unknown: {
    id: 'filter.LocationDialogZipCodePage.zipCodeError',
    defaultMessage: 'Please enter a valid US ZIP code.',
    description: 'Under a ZIP code that nobody knows',
  },
});
