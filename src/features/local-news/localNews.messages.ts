import { defineMessages } from 'react-intl';

export const localNewsMessages = defineMessages({
  emptyTitle: {
    id: 'localNewsGrid.emptyState.title',
    defaultMessage: 'No local news found',
    description: 'In place of the news where there are none',
  },
  emptyDescription: {
    id: 'localNewsGrid.emptyState.description',
    defaultMessage: 'Try refreshing and check back later',
    description: 'Below "No local news found"',
  },
  searchSoon: {
    id: 'localNewsGrid.emptyState.searchSoon',
    defaultMessage: 'Local news search coming soon!',
    description: 'In place of the results of a search in the news, which doesn’t exist yet',
  },
});
