import { defineMessages } from 'react-intl';

export const addProfileLocationMessages = defineMessages({
  title: {
    id: 'AddProfileLocationScreen.title',
    defaultMessage: 'Add a location\nto your profile',
    description: 'Heading of the sheet for people whose profile shows no place',
  },
  disclaimer: {
    id: 'AddProfileLocationScreen.disclaimer',
    defaultMessage: 'This can be changed at any time in your account settings.',
    description: 'Note under the profile as it will look',
  },
  addLocation: {
    id: 'AddProfileLocationScreen.addLocationButton',
    defaultMessage: 'Add this location to profile',
    description: 'Button that takes over the offered place',
  },
  anotherLocation: {
    id: 'AnotherLocationButton.anotherLocation',
    defaultMessage: 'Use another location',
    description: 'Button that lets people pick a place themselves',
  },
});
