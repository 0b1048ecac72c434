import type { ChatDiscussion, Messages } from './transformDiscussion';
import { useInjectAutosChatMessages } from './useInjectAutosChatMessages';

export interface InjectOptions {
  /** Messages, the newest first, as the server lists them. */
  messages: Messages;
  discussionResponse: ChatDiscussion | undefined;
  hasMore: boolean;
}

/** Messages that only the app adds to a conversation. */
export function useInjectChatMessages() {
  const { injectAutosChatMessages } = useInjectAutosChatMessages();
  return {
    injectChatMessages: ({ messages, discussionResponse, hasMore }: InjectOptions): Messages =>
      discussionResponse ? injectAutosChatMessages({ messages, discussionResponse, hasMore }) : messages,
  };
}
