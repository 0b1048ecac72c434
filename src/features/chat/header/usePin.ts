import { useApolloClient } from '@apollo/client/react';
import { useUpdateDiscussionPinMutation } from '@/graphql/generated/chat';
import { UpdateAlertPinningAction } from '@/graphql/generated/schema';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { updateCachedDiscussion } from '../discussion/updateCachedDiscussion';

/** Pins the open conversation in the inbox, or lets go of it. Rejects if the server refuses. */
export function usePin() {
  const { cache } = useApolloClient();
  const { discussion } = useDiscussionData();
  const [update] = useUpdateDiscussionPinMutation();

  return {
    async updatePin(): Promise<boolean> {
      if (!discussion?.isPinnable) return false;
      const { id, alertId, isPinned } = discussion;
      const action = isPinned ? UpdateAlertPinningAction.Unpin : UpdateAlertPinningAction.Pin;
      await update({ variables: { input: { alertId, action } } });
      updateCachedDiscussion(cache, id, (cached) => ({ ...cached, pinned: !isPinned }));
      return true;
    },
  };
}
