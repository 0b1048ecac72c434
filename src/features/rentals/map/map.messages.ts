import { defineMessages } from 'react-intl';

export const mapMessages = defineMessages({
  noResults: {
    id: 'rentals.RentalMap.noResults',
    defaultMessage: 'No results found in the area',
    description: 'Shown for a moment over a map without homes for rent',
  },
  map: {
    id: 'rentals.RentalMap.label',
    defaultMessage: 'Map of the homes for rent',
    description: 'Screen reader name of the map',
  },
  thumbnail: {
    id: 'rentals.RentalMapTile.thumbnail',
    defaultMessage: 'Rental thumbnail',
    description: 'Screen reader name of the small photo of a home that was chosen on the map',
  },
});
