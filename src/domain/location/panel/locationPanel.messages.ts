import { defineMessages } from 'react-intl';

export const locationPanelMessages = defineMessages({
  title: {
    id: 'location.LocationPicker.title',
    defaultMessage: 'Where are you searching?',
    description: 'Heading of a page that can show nothing before it knows a place',
  },
  or: {
    id: 'location.LocationPicker.or',
    defaultMessage: 'Or',
    description: 'Stands between the button that finds the phone and the field for a ZIP code',
  },
});

export const gpsLocationMessages = defineMessages({
  denied: {
    id: 'device.GPSLocation.permissionBlocked',
    defaultMessage: 'Location permissions are denied',
    description: 'Stands above the button that leads to the settings of the phone',
  },
  openSettings: {
    id: 'device.GPSLocation.openSettings',
    defaultMessage: 'Update settings',
    description: 'Button that opens the settings of the phone',
  },
  getLocation: {
    id: 'device.GPSLocation.getLocation',
    defaultMessage: 'Get my location',
    description: 'Button that takes the place where the phone is',
  },
});

export const zipCodeMessages = defineMessages({
  enter: {
    id: 'ZipCodeInput.enterBtn',
    defaultMessage: 'Enter',
    description: 'Button that looks up the typed ZIP code',
  },
  invalid: {
    id: 'ZipCodeInput.errorMessage',
    defaultMessage: 'Please enter a valid ZIP code',
    description: 'Error under the field for a ZIP code',
  },
  placeholder: {
    id: 'onboarding.OnboardingZipCodeInput.zipCodePlaceholder',
    defaultMessage: 'Enter ZIP code',
    description: 'Stands in the empty field for a ZIP code',
  },
});
