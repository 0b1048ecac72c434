import { defineMessages } from 'react-intl';

export const rentalsFeedMessages = defineMessages({
  resultsDisclaimer: {
    id: 'rentals.RentalsFeedScreen.resultsDisclaimer',
    defaultMessage: 'Results based on your search history in Rentals',
    description: 'Says why the homes for rent are not around the place of other searches',
  },
  map: {
    id: 'map.MapFeedViewProvider.map',
    defaultMessage: 'Map',
    description: 'Button that shows the results on a map',
  },
  list: {
    id: 'map.MapFeedViewProvider.list',
    defaultMessage: 'List',
    description: 'Button that shows the results on the map as a list',
  },
  emptyDescription: {
    id: 'rentals.rentalsEmptyState.description',
    defaultMessage:
      'There are no listings matching your filter criteria. Please modify your search and/or filters.',
    description: 'Below "No results" where no homes for rent were found',
  },
});
