import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useSetMessageReactionMutation } from '@/graphql/generated/chat';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

/** Gives a message another reaction, or none. It shows at once, and goes again if the server refuses. */
export function useUpdateReaction() {
  const [update] = useSetMessageReactionMutation();

  return async function updateReaction(messageId: string, reaction: string | null): Promise<void> {
    try {
      await update({
        variables: { messageId, reaction },
        optimisticResponse: { setMessageReaction: { __typename: 'Message', id: messageId, reaction } },
      });
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'SetMessageReaction');
      LDCommonNavs.presentError({ error });
    }
  };
}
