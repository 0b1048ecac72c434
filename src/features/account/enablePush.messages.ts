import { defineMessages } from 'react-intl';

export const enablePushMessages = defineMessages({
  title: {
    id: 'account-stack.enable-push-notification.title',
    defaultMessage: 'Notifications are off',
    description: 'Title of the invitation to turn notifications on',
  },
  description: {
    id: 'account-stack.enable-push-notification.description',
    defaultMessage: 'Turn them on to hear at once when somebody writes to you or makes an offer.',
    description: 'What notifications are good for',
  },
});
