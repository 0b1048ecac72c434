import { defineMessages } from 'react-intl';

export const stateMessages = defineMessages({
  retry: {
    id: 'messages.DiscussionErrorState.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads a conversation again',
  },
  findMoreItemsButton: {
    id: 'messages.DiscussionUnavailable.findMoreItemsButton',
    defaultMessage: 'Find more items',
    description: 'Button that leads from a conversation that is gone to the home feed',
  },
  discussionUnavailableTitle: {
    id: 'messages.DiscussionUnavailable.discussionUnavailableTitle',
    defaultMessage: 'This conversation is no longer available',
    description: 'Shown in place of a conversation that the user may no longer see',
  },
});
