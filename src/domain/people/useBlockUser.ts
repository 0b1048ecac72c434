import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useBlockUserMutation } from '@/graphql/generated/blocking';
import type { BlockUserSource } from '@/graphql/generated/schema';
import { markAccountAsStale } from '../account/accountRefresh';
import { useRefetchCommunity } from '../community/useRefetchCommunity';

interface BlockUserOptions {
  userId: string | undefined;
  /** Source: where the person decided to block somebody. */
  source: BlockUserSource;
}

/** Blocks a user. Screens that show whether somebody is blocked ask the server again afterwards. */
export function useBlockUser({ userId, source }: BlockUserOptions) {
  const [block] = useBlockUserMutation();
  const { sendLocalRealtime } = useRealtimeConnection();
  const { refetchCommunity } = useRefetchCommunity();
  return {
    /** Rejects when the other person hasn't been blocked. */
    async blockUser(): Promise<void> {
      if (!userId) return;
      await block({ variables: { userId, source } });
      // Unread counts change: their conversations, read or not, have left the inbox.
      sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
      refetchCommunity();
      // Follower counts change: neither follows the other any more.
      markAccountAsStale();
    },
  };
}
