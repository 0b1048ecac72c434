export const MessageAnalyticsEventName = {
  Chat: 'chat_ui_event',
  /** For ready-made messages. */
  CannedMessage: 'canned_messages_ui_event',
} as const;

export const MessageChatAnalyticsScreenName = {
  SendFirstMessageAutosDealer: 'sendFirstMessageAutosDealer',
} as const;

export const MessageChatAnalyticsSellerType = { verifiedDealer: 'verifiedDealer' } as const;

export const MessageCannedMessageAnalyticsElement = { callForQuickAnswers: 'callForQuickAnswers' } as const;
