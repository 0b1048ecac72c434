import { defineMessages } from 'react-intl';

export const searchInputMessages = defineMessages({
  ariaLabelInput: {
    id: 'search.SearchInput.ariaLabelInput',
    defaultMessage: 'Search for anything',
    description: 'Name of a search field',
  },
  ariaLabelInputStartAdornment: {
    id: 'search.SearchInput.ariaLabelInputStartAdornment',
    defaultMessage: 'Search',
    description: 'Name of the magnifier that leads into a search field',
  },
  ariaLabelCancelSuggestions: {
    id: 'search.SearchInput.ariaLabelCancelSuggestions',
    defaultMessage: 'Cancel search suggestions',
    description: 'Name of the button that ends a search',
  },
  cancelButton: {
    id: 'search.SearchInput.cancelButton',
    defaultMessage: 'Cancel',
    description: 'Button beside a search field that ends the search',
  },
  placeholder: {
    id: 'search.SearchInput.placeholder',
    defaultMessage: 'Search',
    description: 'Stands in an empty search field, followed by the name of the app',
  },
  ariaLabelClear: {
    id: 'search.SearchInput.ariaLabelClear',
    defaultMessage: 'Clear search text',
    description: 'Name of the button that empties a search field',
  },
});
