/** Names of the realtime messages that the backend sends. */
export const ChatAblyMessageName = {
  NewMessage: 'new_chat_message',
  MarkAsRead: 'update_chat_message_read',
} as const;

export const ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE = ChatAblyMessageName.NewMessage;
export const ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION = 'new_notification';
/** The message about changed counts; the app also sends it to itself when it has changed them. */
export const ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE = 'alert_count_change';
