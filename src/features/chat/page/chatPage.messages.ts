import { defineMessages } from 'react-intl';

export const chatMessages = defineMessages({
  userDeactivated: {
    id: 'chat.Chat.userDeactivated',
    defaultMessage: 'User account deactivated',
    description: 'In place of the other person’s name',
  },
  removedItemMessageHeader: {
    id: 'chat.Chat.removedItemMessageHeader',
    defaultMessage: 'Item removed',
    description: 'Heading of the notice that stands in place of the messages',
  },
  removedItemMessageBody: {
    id: 'chat.Chat.removedItemMessageBody',
    defaultMessage: 'We’ve removed this item because it didn’t meet our community standards. ',
    description: 'Text of that notice',
  },
});

export const sendMessageDialogMessages = defineMessages({
  dialogTitle: {
    id: 'chat.SendMessageDialog.dialogTitle',
    defaultMessage: 'Send a Message',
    description: 'Title of the dialog that sends one message',
  },
  suggestedMessageTitle: {
    id: 'chat.SendMessageDialog.suggestedMessageTitle',
    defaultMessage: 'Click a message to send or write your own:',
    description: 'Stands over ready messages',
  },
  newMessage: {
    id: 'chat.SendMessageDialog.newMessage',
    defaultMessage: 'New message',
    description: 'Label of the field for a message of one’s own',
  },
  emptyMessageFeedback: {
    id: 'chat.SendMessageDialog.emptyMessageFeedback',
    defaultMessage: 'Please add a message',
    description: 'Under that field when it has been emptied',
  },
  sendMessageButton: {
    id: 'chat.SendMessageDialog.sendMessageButton',
    defaultMessage: 'Send',
    description: 'Sends the message',
  },
  messageSent: {
    id: 'chat.SendMessageDialog.messageSent',
    defaultMessage: 'Message sent',
    description: 'Confirms it',
  },
});
