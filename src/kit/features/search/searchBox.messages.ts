import { defineMessages } from 'react-intl';

export const searchBoxMessages = defineMessages({
  searchPredictionsTitle: {
    id: 'search.SearchBox.searchPredictionsTitle',
    defaultMessage: 'Search predictions',
    description: 'Heading of what someone may be about to search for',
  },
  helpText: {
    id: 'search.SearchBox.helpText',
    defaultMessage:
      'Use the down arrow to enter the dropdown. Use the up and down arrows to move through the list, and enter to select. To remove the current item in the list, use the tab key to move to the remove button of the currently selected item.',
    description: 'Said to people who use a screen reader when the list appears',
  },
  resultFoundHelpText: {
    id: 'search.SearchBox.resultFoundHelpText',
    defaultMessage: 'results available',
    description: 'Said after the number of entries',
  },
  recentSearchesHelpText: {
    id: 'search.SearchBox.recentSearchesHelpText',
    defaultMessage: 'currently showing.',
    description: 'Ends the sentence about the number of entries',
  },
  resultNotFoundHelpText: {
    id: 'search.SearchBox.resultNotFoundHelpText',
    defaultMessage: 'No results found',
    description: 'Said when no entry fits what was typed',
  },
});
