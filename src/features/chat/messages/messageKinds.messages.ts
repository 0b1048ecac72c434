import { defineMessage, defineMessages } from 'react-intl';

export const meetUpMessages = defineMessages({
  header: {
    id: 'chat.MeetUpMessage.header',
    defaultMessage: 'Would you like to meetup here?',
    description: 'Title of a card in a conversation that proposes a place to meet',
  },
  viewMap: {
    id: 'chat.MeetUpMessage.viewMap',
    defaultMessage: 'Tap to view map',
    description: 'Link that opens the proposed place in a map',
  },
  delivered: {
    id: 'chat.MeetUpMessage.delivered',
    defaultMessage: 'Delivered',
    description: 'Below a proposed place that has reached the other person',
  },
});

export const photoMessage = defineMessage({
  id: 'chat.ImageMessage.photo',
  defaultMessage: 'Photo',
  description: 'Name of a photo in a conversation that came without a text',
});

export const ownMessage = defineMessage({
  id: 'chat.ChatMessage.own',
  defaultMessage: 'You',
  description: 'Says to screen readers that the signed-in user wrote a message',
});

export const statusMessages = defineMessages({
  sending: {
    id: 'chat.ChatMessage.sending',
    defaultMessage: 'Sending...',
    description: 'Below an own message that is on its way',
  },
  delivered: {
    id: 'chat.ChatMessage.delivered',
    defaultMessage: 'Delivered',
    description: 'Below the latest own message that has reached the other person',
  },
  seen: {
    id: 'chat.ChatMessage.seen',
    defaultMessage: 'Seen',
    description: 'Below the latest own message that the other person has read',
  },
  failed: {
    id: 'chat.ChatMessage.failed',
    defaultMessage: "Couldn't deliver. Tap to try again.",
    description: 'Below an own message that could not be sent',
  },
});
