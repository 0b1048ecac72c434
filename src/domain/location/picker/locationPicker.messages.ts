import { defineMessages } from 'react-intl';

export const locationPickerMessages = defineMessages({
  searchLocation: {
    id: 'filters.defaultLocationTitle',
    defaultMessage: 'Search location',
    description: 'Title of the page where people choose around which place they search',
  },
  setLocation: {
    id: 'filters.setLocation',
    defaultMessage: 'Set location',
    description: 'Title of the page where people choose a place',
  },
  profileLocation: {
    id: 'accountSettings.setProfileLocation',
    defaultMessage: 'Update profile location',
    description: 'Title of the page where people choose the place that their profile shows',
  },
  whereSearching: {
    id: 'location-picker.where-are-you-searching',
    defaultMessage: 'Where are you searching?',
    description: 'Asks around which place to look for things',
  },
  wherePosting: {
    id: 'location-picker.where-are-you-posting',
    defaultMessage: 'Where are you posting?',
    description: 'Asks where a thing for sale is',
  },
  getMyLocation: {
    id: 'accountSettings.getLocation',
    defaultMessage: 'Get my location',
    description: 'Button that takes the place where the phone is',
  },
  or: {
    id: 'location-picker.or',
    defaultMessage: 'or',
    description: 'Stands between the button that finds the phone and the field for a ZIP code',
  },
  zipcode: {
    id: 'location-picker.zipcode-placeholder',
    defaultMessage: 'ZIP code',
    description: 'Name of the field for a ZIP code',
  },
  needHelp: {
    id: 'location-picker.need_help',
    defaultMessage: 'Not quite right? Share your exact location',
    description: 'Link for people whose phone tells only roughly where they are',
  },
  save: {
    id: 'location-picker.save-location',
    defaultMessage: 'Save location',
    description: 'Button that takes over the chosen place',
  },
  zipcodeRequired: {
    id: 'location-picker.zipcode-required',
    defaultMessage: 'Enter a five-digit ZIP code',
    description: 'Error under the field for a ZIP code',
  },
  invalidZipcode: {
    id: 'location-picker.invalid-zipcode',
    defaultMessage: 'We can’t find this ZIP code',
    description: 'Error under the field for a ZIP code that nobody knows',
  },
});
