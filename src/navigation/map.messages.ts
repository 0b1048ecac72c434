import { defineMessages } from 'react-intl';

export const mapMessages = defineMessages({
  openWith: {
    id: 'maps.open-with',
    defaultMessage: 'Open with',
    description: 'Title of the list of apps that can show a place',
  },
  appleMaps: { id: 'maps.apple-maps', defaultMessage: 'Apple Maps', description: 'Name of an app' },
  googleMaps: { id: 'maps.google-maps', defaultMessage: 'Google Maps', description: 'Name of an app' },
  cancel: { id: 'common-actions.cancel', defaultMessage: 'Cancel', description: 'Label of a button' },
});
