import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  title: {
    id: 'chat.discussionBlockUser.blockTitle',
    defaultMessage: 'Block user',
    description: 'Heading of the question before somebody is blocked',
  },
  text: {
    id: 'chat.discussionBlockUser.blockText',
    defaultMessage:
      'This user will no longer be able to message you, see your profile, or see your listings. This conversation will also be removed from your Inbox. If you change your mind, you can unblock users in your Account Settings.',
    description: 'Explains what it means to block somebody',
  },
  block: {
    id: 'chat.discussionBlockUser.block',
    defaultMessage: 'Block',
    description: 'Blocks the other person of a conversation',
  },
});
