import { defineMessage } from 'react-intl';

export const notificationsButtonMessage = defineMessage<{ count: number }>({
  id: 'inbox.notificationsButton.label',
  defaultMessage: '{count, plural, =0 {Notifications} other {Notifications, # unread}}',
  description: 'Name of the bell in the header of the inbox, which leads to the notifications',
});
