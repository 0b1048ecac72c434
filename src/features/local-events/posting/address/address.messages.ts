import { defineMessages } from 'react-intl';

export const addressMessages = defineMessages({
  screenTitle: {
    id: 'localEventPost.AddEventAddress',
    defaultMessage: 'Event location',
    description: 'Title of the screen on which an event gets its address',
  },
  search: {
    id: 'localEventPost.searchPlaceholder',
    defaultMessage: 'Search location',
    description: 'Field that looks for the address of an event',
  },
  clear: {
    id: 'localEventPost.clearSearch',
    defaultMessage: 'Clear',
    description: 'Name of the button that empties the search for an event’s address',
  },
  add: {
    id: 'localEventPost.addLocationCta',
    defaultMessage: 'Add location',
    description: 'Button that takes over an event’s first address',
  },
  update: {
    id: 'localEventPost.updateLocationCta',
    defaultMessage: 'Update location',
    description: 'Button that takes over an event’s changed address',
  },
  invalidLocationError: {
    id: 'localEventPost.locationError',
    defaultMessage: 'Invalid location. Please try again.',
    description: 'Error where an event gets its address',
  },
  fullAddressError: {
    id: 'localEventPost.fullAddressError',
    defaultMessage:
      'A full address is required to list your event. Please include a street name and number to proceed.',
    description: 'Error where an event gets its address, of which no house is known',
  },
  discard: {
    id: 'localEventPost.dialogDescription',
    defaultMessage: 'You have unsaved changes to your event location.',
    description: 'Asked before the screen for an event’s address is left',
  },
});
