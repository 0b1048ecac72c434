import { defineMessages } from 'react-intl';

export const placeMessages = defineMessages({
  map: { id: 'core.Map.label', defaultMessage: 'Map', description: 'Names a map for screen readers' },
  zipCode: {
    id: 'core.LocationField.zipCode',
    defaultMessage: 'ZIP code',
    description: 'Label of the field for a place',
  },
  myLocation: {
    id: 'core.LocationField.myLocation',
    defaultMessage: 'Get my location',
    description: "Fills the field with the ZIP code of the phone's place",
  },
});
