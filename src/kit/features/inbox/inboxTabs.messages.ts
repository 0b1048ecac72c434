import { defineMessages } from 'react-intl';

export const inboxTabsMessages = defineMessages({
  labelForMessages: {
    id: 'inbox.InboxTabs.labelForMessages',
    defaultMessage: 'Messages',
    description: 'Name of a tab',
  },
  labelForNotifications: {
    id: 'inbox.InboxTabs.labelForNotifications',
    defaultMessage: 'Notifications',
    description: 'Name of a tab',
  },
  noMessagesHeader: {
    id: 'inbox.InboxTabs.noMessagesHeader',
    defaultMessage: 'You have no messages',
    description: 'Heading of the empty tab',
  },
  noMessagesText: {
    id: 'inbox.InboxTabs.noMessagesText',
    defaultMessage: "When people contact you about your items on Lindora, you'll see their messages here.",
    description: 'Says what the empty tab is for',
  },
  noNotificationsHeader: {
    id: 'inbox.InboxTabs.noNotificationsHeader',
    defaultMessage: 'You have no notifications',
    description: 'Heading of the empty tab',
  },
  noNotificationsText: {
    id: 'inbox.InboxTabs.noNotificationsText',
    defaultMessage:
      "When Lindora sends info about activity or opportunities, you'll get the notifications here.",
    description: 'Says what the empty tab is for',
  },
  footerButtonMessages: {
    id: 'inbox.InboxTabs.footerButtonMessages',
    defaultMessage: 'View all messages',
    description: 'Button under the tabs that opens the whole inbox',
  },
  footerButtonNotifications: {
    id: 'inbox.InboxTabs.footerButtonNotifications',
    defaultMessage: 'View all notifications',
    description: 'Button under the tabs that opens the whole inbox',
  },
});
