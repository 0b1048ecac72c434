import { defineMessages } from 'react-intl';

export const feedMessages = defineMessages({
  errorTitle: {
    id: 'feedScreenContent.feedError.title',
    defaultMessage: 'Sorry, something went wrong',
    description: 'Title in place of a feed that could not be loaded',
  },
  errorDescription: {
    id: 'feedScreenContent.feedError.description',
    defaultMessage: "We're working on a solution and will fix this as soon as possible.",
    description: 'Text in place of a feed that could not be loaded',
  },
  tryAgain: {
    id: 'feedScreenContent.feedError.button',
    defaultMessage: 'Try again',
    description: 'Button that loads a failed feed again',
  },
  refreshFailed: {
    id: 'feed.refreshFailed',
    defaultMessage: "Couldn't refresh. Please try again.",
    description: 'Toast over a feed that shows its old listings because new ones could not be loaded',
  },
  emptyTitle: {
    id: 'feedGrid.emptyState.title',
    defaultMessage: 'No results',
    description: 'Title of a feed or search without results',
  },
  emptyDescription: {
    id: 'feedGrid.emptyState.description',
    defaultMessage: 'To view more items, remove filters or tap "Home".',
    description: 'Advice in a feed or search without results',
  },
});
