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
});
