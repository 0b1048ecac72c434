import { ownNames, type ValueOf } from './ownNames';

export const InboxAnalyticsEventName = {
  NotificationUIEvent: 'notification_ui_event',
  MessageUIEvent: 'message_ui_event',
  /** The list as a whole, whichever side it shows. */
  InboxUIEvent: 'inbox_ui_event',
} as const;

/** The two sides of the inbox: what people write, and what the marketplace tells. */
export const AlertTabType = { MESSAGE: 0, NOTIFICATION: 1 } as const;
export type AlertTabType = ValueOf<typeof AlertTabType>;

export const eventTabProperties = {
  [AlertTabType.MESSAGE]: {
    eventName: InboxAnalyticsEventName.MessageUIEvent,
    tabName: 'Messages',
    typeDescriptionKey: 'message_type',
  },
  [AlertTabType.NOTIFICATION]: {
    eventName: InboxAnalyticsEventName.NotificationUIEvent,
    tabName: 'Notifications',
    typeDescriptionKey: 'notification_type',
  },
} as const;

export const InboxElementName = {
  ...ownNames('Edit', 'InboxList'),
  Delete: 'BulkDelete',
  MarkRead: 'BulkMarkRead',
  MarkUnread: 'BulkMarkUnread',
  ViewAllPins: 'ViewAll',
  NoResponseActionBanner: 'no_response_action_banner',
  EmptyState: 'empty_state',
} as const;

export const MessagesElementName = {
  ...ownNames('GroupedConversation', 'MessageThread', 'MessagesTab'),
  GroupToggle: 'InboxGroupingToggle',
  Pin: 'PinConversation',
  Unpin: 'UnpinConversation',
  Sort: 'SortInbox',
} as const;

export const NotificationsElementName = ownNames(
  'Close',
  'Notification',
  'NotificationIcon',
  'NotificationsTab',
);
