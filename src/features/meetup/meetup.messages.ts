import { defineMessage, defineMessages } from 'react-intl';

export const meetupMessages = defineMessages({
  title: {
    id: 'meetup.spot_list_header_text',
    defaultMessage: 'Suggest a place to meet',
    description: 'Title of the screen with public places',
  },
  currentLocationTab: {
    id: 'meetup.current_location_text',
    defaultMessage: 'Near me',
    description: 'Tab with the places near the person',
  },
  itemLocationTab: {
    id: 'meetup.item_location_text',
    defaultMessage: 'Near the item',
    description: 'Tab with the places near the item',
  },
  heading: {
    id: 'meetup.community_meetup_spot',
    defaultMessage: 'Community Meetup Spot',
    description: 'Above the list of public places',
  },
  map: {
    id: 'meetup.map',
    defaultMessage: 'Map of places to meet',
    description: 'Name of the map for screen readers',
  },
  emptyTitle: {
    id: 'meetup.empty-alerts-title',
    defaultMessage: 'No meetup spots here',
    description: 'Title where no public place is known nearby',
  },
  emptyText: {
    id: 'meetup.empty-alerts-subtitle',
    defaultMessage: 'Agree on a busy, well-lit place in the chat instead.',
    description: 'What to do where no public place is known nearby',
  },
  send: {
    id: 'meetup.send',
    defaultMessage: 'Send',
    description: 'Button that suggests the chosen place',
  },
  primerTitle: {
    id: 'meetup.location_primer_title',
    defaultMessage: 'Set your location',
    description: 'Title where the app may not know the position',
  },
  primerText: {
    id: 'meetup.community-meetup-permission-msg',
    defaultMessage: 'To find Community MeetUp Spots near you, turn on location services.',
    description: 'Why the app asks for the position',
  },
  turnOn: {
    id: 'meetup.turnOnPermissions',
    defaultMessage: 'Turn on',
    description: 'Button that asks for the position',
  },
  goToSettings: {
    id: 'meetup.goToSettingsText',
    defaultMessage: 'Go to Settings',
    description: 'Button that opens the settings of the phone',
  },
  positionErrorTitle: {
    id: 'meetup.error_state_title',
    defaultMessage: 'We are unable to get your location',
    description: 'Title where the phone found no position',
  },
  positionErrorText: {
    id: 'meetup.error_state_description',
    defaultMessage: 'Please ensure the signal is strong and try again.',
    description: 'What to do where the phone found no position',
  },
  tryAgain: {
    id: 'meetup.try-again',
    defaultMessage: 'Try again',
    description: 'Button that looks for the position again',
  },
});

export const distanceAndAddress = defineMessage<{ miles: string; address: string }>({
  id: 'meetup.distance_and_address',
  defaultMessage: '{miles} mi {address}',
  description: 'Below the name of a place: how far it is, and where',
});
