import { defineMessage } from 'react-intl';

export const searchSuggestionListMessages = {
  defaultPreposition: defineMessage({
    id: 'search.searchSuggestionList.defaultPreposition',
    defaultMessage: 'in',
    description: 'Stands between a search and its category when a suggestion is read out: "bike in Sports"',
  }),
  seeAllResultsFor: defineMessage<{ query: string }>({
    id: 'search.searchSuggestionList.seeAllResultsFor',
    defaultMessage: 'See all results for {query}',
    description: 'Button below the suggestions of a search',
  }),
  seeAllResultsOfTypeFor: defineMessage<{ feedType: string; query: string }>({
    id: 'search.SearchSuggestion.seeAllResultsFor',
    defaultMessage: 'See all {feedType} results for {query}',
    description: 'Button below the suggestions of a search for services or jobs',
  }),
  remove: defineMessage<{ label: string }>({
    id: 'search.searchSuggestionList.remove',
    defaultMessage: 'Remove {label}',
    description: 'Screen reader name of the cross beside a recent search',
  }),
  delete: defineMessage({
    id: 'search.searchSuggestionList.delete',
    defaultMessage: 'delete',
    description: 'Screen reader action that removes a recent search',
  }),
};
