import { defineMessages } from 'react-intl';

export const locationMessages = defineMessages({
  errorTitle: {
    id: 'location-picker.location-error-title',
    defaultMessage: 'We couldn’t find your location',
    description: 'Title of the error when a position, address or ZIP code could not be looked up',
  },
});
