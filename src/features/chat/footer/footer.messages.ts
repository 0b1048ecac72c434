import { defineMessages } from 'react-intl';

export const footerMessages = defineMessages({
  inputPlaceholder: {
    id: 'messages.DiscussionFooter.inputPlaceholder',
    defaultMessage: 'Message...',
    description: 'Placeholder of the field in which the next message is written',
  },
  inputPremiumPlaceholder: {
    id: 'messages.DiscussionFooter.inputPremiumPlaceholder',
    defaultMessage: 'Send a premium message...',
    description: 'As above, for premium members',
  },
  closed: {
    id: 'messages.DiscussionFooter.closed',
    defaultMessage: 'You can no longer write in this conversation.',
    description: 'In place of the field when the item is removed or the other account closed',
  },
});
