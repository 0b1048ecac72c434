import { useRef } from 'react';
import { useSetMessageReactionMutation } from '@/graphql/generated/chat';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

/**
 * Gives a message another reaction, or none. It shows at once, and goes again if the server refuses. Presses don't wait
 * for each other: a change of mind, or a reaction to the next message, would be lost on a slow line.
 */
export function useUpdateReaction() {
  const [update] = useSetMessageReactionMutation();
  /** Newest choices by message: a late answer to an older one would show that again. */
  const newest = useRef(new Map<string, string | null>());

  return async function updateReaction(messageId: string, reaction: string | null) {
    newest.current.set(messageId, reaction);
    try {
      await update({
        variables: { messageId, reaction },
        optimisticResponse: { setMessageReaction: { __typename: 'Message', id: messageId, reaction } },
        update: (cache) => {
          const chosen = newest.current.get(messageId);
          if (chosen === undefined) return;
          const id = cache.identify({ __typename: 'Message', id: messageId });
          cache.modify({ id, fields: { reaction: () => chosen } });
        },
      });
    } catch (error) {
      newest.current.delete(messageId);
      LDCommonNavs.presentError({ error });
    }
  };
}
