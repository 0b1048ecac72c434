import { defineMessages } from 'react-intl';

export const listingMapMessages = defineMessages({
  title: {
    id: 'listing-detail-map.title',
    defaultMessage: 'Item location',
    description: 'Title of the map that shows about where an item is',
  },
  map: {
    id: 'listing-detail-map.label',
    defaultMessage: 'Map of the neighborhood in which the item is',
    description: 'What a screen reader says of the map',
  },
  myLocation: {
    id: 'listing-detail-map.my-location',
    defaultMessage: 'My location',
    description: 'Button that moves the map to where its reader is',
  },
  itemLocation: {
    id: 'listing-detail-map.item-location',
    defaultMessage: 'Item',
    description: 'Button that moves the map back to the item',
  },
});
