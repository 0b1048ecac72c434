import { defineMessage, defineMessages } from 'react-intl';

export const correctionMessages = {
  suggestedQuery: defineMessage<{ query: string }>({
    id: 'search.searchSuggestionLink.titleSuggestedQuery',
    defaultMessage: 'Showing results for "{query}"',
    description: 'Above results: another keyword was searched for than the one that was typed',
  }),
  mixedFeed: defineMessage<{ query: string }>({
    id: 'search.searchSuggestionLink.titleMixedFeed',
    defaultMessage: 'Including results for "{query}"',
    description: 'Above results: a second keyword was searched for as well',
  }),
  searchFor: defineMessage<{ query: string }>({
    id: 'search.forcedCategoryBar.searchFor',
    defaultMessage: 'Search for {query} in ',
    description: 'Above results from one category, before the link "All categories"',
  }),
  ...defineMessages({
    originalQuery: {
      id: 'search.searchSuggestionLink.titleOriginalQuery',
      defaultMessage: 'Did you mean ',
      description: 'Above results, before a link with another keyword',
    },
    searchInstead: {
      id: 'search.searchSuggestionLink.searchInstead',
      defaultMessage: 'Search instead for ',
      description: 'Above results, before a link with the keyword as it was typed',
    },
    allCategories: {
      id: 'search.forcedCategoryBar.allCategories',
      defaultMessage: 'All categories',
      description: 'Searches in all categories, where only one was searched',
    },
  }),
};
