import { defineMessage } from 'react-intl';

export const suggestionMessages = {
  count: defineMessage<{ count: number }>({
    id: 'search.searchSuggestionList.count',
    defaultMessage: '{count, plural, =0 {No suggestions} one {# suggestion} other {# suggestions}}',
    description: 'Read out when the suggestions for a typed text have arrived',
  }),
  categoryListTitle: defineMessage({
    id: 'search.quickSearchLists.categoryListTitle',
    defaultMessage: 'Browse by category',
    description: 'Heading above the categories, below an empty search field',
  }),
};
