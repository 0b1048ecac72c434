import { defineMessages } from 'react-intl';

export const chatInputMessages = defineMessages({
  inputPlaceholder: {
    id: 'chat.ChatInput.inputPlaceholder',
    defaultMessage: 'Message...',
    description: 'Placeholder of the field in which a message is written',
  },
  send: {
    id: 'chat.ChatInput.send',
    defaultMessage: 'Send',
    description: 'Name of the round button that sends the written message',
  },
  meetup: {
    id: 'chat.ChatInput.meetup',
    defaultMessage: 'Suggest a place to meet',
    description: 'Name of the button that proposes a meeting place',
  },
  receipt: {
    id: 'chat.ChatInput.receipt',
    defaultMessage: 'Send a receipt',
    description: 'Name of the button that sends a receipt',
  },
  camera: {
    id: 'chat.ChatInput.camera',
    defaultMessage: 'Send a photo',
    description: 'Name of the button that picks a photo to send',
  },
});
