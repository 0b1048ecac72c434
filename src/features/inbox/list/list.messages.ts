import { defineMessages } from 'react-intl';

export const listMessages = defineMessages({
  retry: {
    id: 'inbox.inboxScreen.groupedRow.errorButtonText',
    defaultMessage: 'Retry',
    description: 'Button that loads the inbox again after it has failed',
  },
  pinned: {
    id: 'inbox.pinnedSection.pinnedHeader',
    defaultMessage: 'Pinned',
    description: 'Heading over the conversations that are kept at the top of the inbox',
  },
  viewAll: {
    id: 'inbox.pinnedSection.viewAll',
    defaultMessage: 'View all',
    description: 'Opens the list of all pinned conversations',
  },
  all: {
    id: 'inbox.pinnedSection.allHeader',
    defaultMessage: 'All',
    description: 'Heading over the conversations that aren’t pinned',
  },
  emptyMessagesTitle: {
    id: 'inbox-screen.empty-alerts-title',
    defaultMessage: 'No messages yet',
    description: 'Title of an inbox without conversations',
  },
  emptyMessages: {
    id: 'inbox-screen.empty-alerts-subtitle',
    defaultMessage: 'Ask a seller about something you like, and the conversation shows up here.',
    description: 'Explains an inbox without conversations',
  },
  tips: {
    id: 'inbox-screen.empty-alerts-tips',
    defaultMessage: 'Read our messaging tips',
    description: 'Link to an article of the help centre, after the explanation of an empty inbox',
  },
  emptyPinnedTitle: {
    id: 'inbox-screen.empty-pinned-title',
    defaultMessage: 'No pinned messages',
    description: 'Title of the list of pinned conversations while there are none',
  },
  emptyPinned: {
    id: 'inbox-screen.empty-pinned-subtitle',
    defaultMessage: 'Pin a conversation to keep it at the top of your inbox.',
    description: 'Explains the empty list of pinned conversations',
  },
  deleted: {
    id: 'inbox-screen.alert-deleted',
    defaultMessage: 'Deleted',
    description: 'Said to screen readers when a row of the inbox has been deleted',
  },
  emptyNotificationsTitle: {
    id: 'inbox-screen.empty-notifications-title',
    defaultMessage: 'No notifications yet',
    description: 'Title of an empty list of notifications',
  },
  emptyNotifications: {
    id: 'inbox-screen.empty-notifications-subtitle',
    defaultMessage: 'News about your listings, searches and saved items shows up here.',
    description: 'Explains an empty list of notifications',
  },
});
