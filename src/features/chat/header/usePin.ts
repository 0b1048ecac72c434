import { useApolloClient } from '@apollo/client/react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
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
      try {
        const { data } = await update({ variables: { input: { alertId, action } } });
        if (!data?.updateAlertPinning?.success) throw new Error('The conversation could not be pinned');
      } catch (error) {
        LdAnalyticsDebug.logError(error, 'UpdateDiscussionPin');
        throw error;
      }
      updateCachedDiscussion(cache, id, (cached) => ({ ...cached, pinned: !isPinned }));
      return true;
    },
  };
}
