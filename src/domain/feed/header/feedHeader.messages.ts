import { defineMessage } from 'react-intl';

export const feedHeaderMessages = {
  searchLindora: defineMessage({
    id: 'core.HomeTabSearchButton.label',
    defaultMessage: 'Search Lindora',
    description: 'Text in the search field above results that have no keyword',
  }),
  search: defineMessage<{ text: string }>({
    id: 'feed.feedHeader.search',
    defaultMessage: 'Search: {text}',
    description: 'Screen reader name of the field above the results, which shows what was searched for',
  }),
  resultsFor: defineMessage<{ query: string }>({
    id: 'feed.feedTitleBar.resultsFor',
    defaultMessage: 'Results for “{query}”',
    description: 'Heading above the results of a search',
  }),
  allItems: defineMessage({
    id: 'feed.feedTitleBar.allItems',
    defaultMessage: 'All items',
    description: 'Heading above results that are narrowed neither by a keyword nor by a category',
  }),
  allJobs: defineMessage({
    id: 'feed.feedTitleBar.allJobs',
    defaultMessage: 'All jobs',
    description: 'Heading above jobs that are narrowed neither by a keyword nor by a category',
  }),
};
