import { defineMessages } from 'react-intl';

export const autoResponderMessages = defineMessages({
  title: {
    id: 'autoResponder.title',
    defaultMessage: 'Auto Responder',
    description: 'Names the switch for automatic answers',
  },
  description: {
    id: 'autoResponder.description',
    defaultMessage:
      'Automatically send a message to people who contact you outside of your business hours (as listed on Google). You can edit your automatic message at any time.',
    description: 'Explains automatic answers',
  },
  messageTitle: {
    id: 'autoResponder.messageTitle',
    defaultMessage: 'Message',
    description: 'Heading above the text of the automatic answer',
  },
  messageInput: {
    id: 'autoResponder.messageInput',
    defaultMessage:
      'Thanks for your message. We’re currently away and can’t respond to your message right now.  We’ll get back to you as soon as possible.',
    description: 'The automatic answer, unless a business writes its own',
  },
  googleBusinessHours: {
    id: 'autoResponder.googleBusinessHours',
    defaultMessage: 'Google Business Hours',
    description: 'Heading above the hours outside of which the automatic answer is sent',
  },
  saveMessage: {
    id: 'autoResponder.saveMessage',
    defaultMessage: 'Save message',
    description: 'Saves the automatic answer',
  },
});
