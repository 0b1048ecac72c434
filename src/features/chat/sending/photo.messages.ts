import { defineMessages } from 'react-intl';

export const photoMessages = defineMessages({
  sending: {
    id: 'chat.photo.sending',
    defaultMessage: 'Sending photo',
    description: 'While a photo is on its way into a conversation',
  },
  notSent: {
    id: 'chat.photo.notSent',
    defaultMessage: "Your photo wasn't sent",
    description: 'Asks what to do about a photo that could not be sent',
  },
});
