import { defineMessages } from 'react-intl';

export const failedMessageMessages = defineMessages({
  title: {
    id: 'chat.DiscussionChatMessage.notDelivered',
    defaultMessage: "This message wasn't delivered",
    description: 'Asks what to do about a message that could not be sent',
  },
  tryAgain: {
    id: 'chat.DiscussionChatMessage.tryAgain',
    defaultMessage: 'Try again',
    description: 'Sends a message again that could not be sent',
  },
  remove: {
    id: 'chat.DiscussionChatMessage.remove',
    defaultMessage: 'Remove',
    description: 'Gives up a message that could not be sent',
  },
  cancel: {
    id: 'chat.DiscussionChatMessage.Cancel',
    defaultMessage: 'Cancel',
    description: 'Leaves a message that could not be sent as it is',
  },
});
