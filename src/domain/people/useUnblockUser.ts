import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useUnblockUserMutation } from '@/graphql/generated/blocking';
import { useRefetchCommunity } from '../community/useRefetchCommunity';

/** Unblocks a user: the two people find each other again. */
export function useUnblockUser({ userId }: { userId: string | undefined }) {
  const [unblock, mutationResult] = useUnblockUserMutation();
  const { sendLocalRealtime } = useRealtimeConnection();
  const { refetchCommunity } = useRefetchCommunity();
  return {
    /** Rejects when the other person is still blocked. */
    async unblockUser(): Promise<void> {
      if (!userId) return;
      await unblock({ variables: { userId } });
      sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
      refetchCommunity();
    },
    /** The mutation's result, for a button that shows the progress. */
    mutationResult,
  };
}
