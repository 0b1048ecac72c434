import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { sameId } from '@/data/ids';
import { ChatAblyMessageName } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { updateCachedDiscussion } from '../discussion/updateCachedDiscussion';

/** Brings new messages and read receipts into the open conversation as they happen. */
export function useChatAbly() {
  const { cache } = useApolloClient();
  const { discussion, otherUserProfile, isAllowedInteraction, onRefetch } = useDiscussionData();
  const { subscribe } = useRealtimeConnection();
  const discussionId = isAllowedInteraction ? discussion?.id : undefined;

  const markSeen = useEffectEvent(() => {
    const userId = otherUserProfile?.id;
    if (!discussionId || !userId) return;
    updateCachedDiscussion(cache, discussionId, ({ readStatus, ...cached }) => ({
      ...cached,
      readStatus: [
        ...(readStatus ?? []).filter((status) => !sameId(status.userId, userId)),
        {
          __typename: 'DiscussionReadStatus',
          userId,
          // With a late clock the newest message would seem unread.
          lastReadDate: String(Math.max(Date.now() / 1000, Number(cached.lastPostDate))),
        },
      ],
    }));
  });

  const receive = useEffectEvent((name?: string) => {
    if (name === ChatAblyMessageName.NewMessage) onRefetch(true);
    if (name === ChatAblyMessageName.MarkAsRead) markSeen();
  });

  useEffect(() => {
    if (!discussionId) return undefined;
    const subscription = subscribe(({ name, data }) => {
      if (sameId(String(data.message_thread_id ?? ''), discussionId)) receive(name);
    });
    return () => subscription.unsubscribe();
  }, [discussionId]);
}
