/** What the backend tells apps at once. */
export const ChatAblyMessageName = {
  NewMessage: 'new_chat_message',
  MarkAsRead: 'update_chat_message_read',
} as const;

export const ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE = ChatAblyMessageName.NewMessage;
export const ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION = 'new_notification';
/** The app also sends it to itself when it has changed the counts. */
export const ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE = 'alert_count_change';
