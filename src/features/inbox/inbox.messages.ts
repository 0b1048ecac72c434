import { defineMessages } from 'react-intl';

export const inboxMessages = defineMessages({
  startChat: {
    id: 'messages.startChatFab.buttonTitle',
    defaultMessage: 'Start a new chat',
    description: 'Button in the inbox that leads to the people one can write to',
  },
  inboxTitle: {
    id: 'inbox.inboxScreen.title',
    defaultMessage: 'Inbox',
    description: 'Title of the list of conversations',
  },
  notificationsTitle: {
    id: 'inbox.notificationsScreen.title',
    defaultMessage: 'Notifications',
    description: 'Title of the list of what the marketplace tells',
  },
  sortTitle: {
    id: 'inbox.sortScreen.title',
    defaultMessage: 'Sort',
    description: 'Title of the sheet that changes the order of the inbox',
  },
  pinnedTitle: {
    id: 'inbox.pinnedMessagesScreen.title',
    defaultMessage: 'Pinned',
    description: 'Title of the list of all pinned conversations',
  },
});
