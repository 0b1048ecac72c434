import { useEffect, useEffectEvent } from 'react';
import { sameId } from '@/data/ids';
import { ChatAblyMessageName } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

const changes = new Set<string | undefined>(Object.values(ChatAblyMessageName));

/**
 * Brings new messages and read receipts into the open conversation as they happen. Receipts are loaded as well: one
 * that is only noted down is lost when it overtakes the answer that holds its message.
 */
export function useChatAbly() {
  const { discussion, isAllowedInteraction, onRefetch } = useDiscussionData();
  const { subscribe } = useRealtimeConnection();
  const discussionId = isAllowedInteraction ? discussion?.id : undefined;

  const refresh = useEffectEvent(() => {
    onRefetch(true);
  });
  useEffect(() => {
    if (!discussionId) return undefined;
    const subscription = subscribe(({ name, data }) => {
      if (changes.has(name) && sameId(String(data.message_thread_id), discussionId)) refresh();
    });
    return () => subscription.unsubscribe();
  }, [discussionId, subscribe]);
}
