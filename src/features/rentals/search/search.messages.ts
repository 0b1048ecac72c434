import { defineMessage } from 'react-intl';

export const searchMessages = {
  recentSearches: defineMessage({
    id: 'rentals.searchSuggestionScreen.recentSearches',
    defaultMessage: 'Recent searches',
    description: 'Heading above the places where somebody has looked for homes before',
  }),
  currentLocation: defineMessage({
    id: 'rentals.searchSuggestionScreen.currentLocation',
    defaultMessage: 'Current location',
    description: 'Heading above the place where the phone is',
  }),
  seeAllResults: defineMessage<{ query: string }>({
    id: 'rentals.searchSuggestionScreen.seeAllResults',
    defaultMessage: 'See all rentals results for {query}',
    description: 'Button that looks for homes around what was typed',
  }),
  errorNoAddressProvided: defineMessage({
    id: 'rentals.searchSuggestionScreen.errorNoAddressProvided',
    defaultMessage: 'You need to provide an address',
    description: 'Shown for a moment after a search for homes without a place',
  }),
  errorFetchingCoordinates: defineMessage({
    id: 'rentals.searchSuggestionScreen.errorFetchingCoordinates',
    defaultMessage: 'Error fetching results',
    description: 'Shown for a moment when nobody knows where the typed place lies',
  }),
  errorRemovingRecentSearch: defineMessage({
    id: 'rentals.recentSearches.errorRemovingRecentSearch',
    defaultMessage: 'Error removing recent search',
    description: 'Shown for a moment when an earlier search for homes could not be removed',
  }),
};
