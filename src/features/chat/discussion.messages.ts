import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  discussionTitle: {
    id: 'messages.DiscussionScreen.discussionTitle',
    defaultMessage: 'Message',
    description: 'Title of a conversation',
  },
  firstMessageTitle: {
    id: 'messages.DiscussionScreen.firstMessageTitle',
    defaultMessage: 'Send a Message',
    description: 'Title of a conversation in which nothing has been written yet',
  },
});
