import {
  useClearUnseenChatCountMutation,
  useClearUnseenNotificationsCountMutation,
} from '@/graphql/generated/inbox';

/** Unseen counts: tells the server that somebody has looked at a list, though not yet at each of its rows. */
export function useClearUnseen() {
  const [clearChats] = useClearUnseenChatCountMutation();
  const [clearNotifications] = useClearUnseenNotificationsCountMutation();
  return {
    /** Rejects if the server refuses or can't be reached. */
    async clearUnseenCount(kind: 'messages' | 'notifications') {
      await (kind === 'messages' ? clearChats() : clearNotifications());
      return true;
    },
  };
}
