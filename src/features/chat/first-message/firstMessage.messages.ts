import { defineMessages } from 'react-intl';

export const firstMessageMessages = defineMessages({
  newMessage: {
    id: 'discussion.FirstMessage.newMessage',
    defaultMessage: 'New message',
    description: 'Label of the field in which the first message to a seller is written',
  },
  newPremiumMessage: {
    id: 'discussion.FirstMessage.newPremiumMessage',
    defaultMessage: 'New Premium message',
    description: 'As above, for premium members',
  },
  placeholder: {
    id: 'discussion.FirstMessage.placeholder',
    defaultMessage: 'Type your message here...',
    description: 'Placeholder of the field in which the first message to a seller is written',
  },
  fieldRequired: {
    id: 'discussion.FirstMessage.fieldRequired',
    defaultMessage: 'Please add a message',
    description: 'Shown when somebody wants to send an empty first message',
  },
  send: {
    id: 'discussion.FirstMessage.send',
    defaultMessage: 'Send',
    description: 'Button that sends the first message',
  },
  sending: {
    id: 'discussion.FirstMessage.sending',
    defaultMessage: 'Loading...',
    description: 'On the same button while the message is being sent',
  },
  sent: {
    id: 'discussion.FirstMessage.sent',
    defaultMessage: 'Message Sent',
    description: 'On the same button when the message has been sent',
  },
});
