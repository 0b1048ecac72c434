import { inOrderOfChoice } from '@/data/cache/inOrderOfChoice';
import { usePresentError } from '@/frame/usePresentError';
import { useSetMessageReactionMutation } from '@/graphql/generated/chat';

/**
 * Gives a message another reaction, or none. It shows at once, and goes again if the server refuses. Presses don't wait
 * for each other: a change of mind, or a reaction to the next message, would be lost on a slow line.
 */
export function useUpdateReaction() {
  const [update] = useSetMessageReactionMutation();
  const presentError = usePresentError();

  return async function updateReaction(messageId: string, reaction: string | null) {
    try {
      await update({
        variables: { messageId, reaction },
        optimisticResponse: { setMessageReaction: { __typename: 'Message', id: messageId, reaction } },
        ...inOrderOfChoice(`reaction ${messageId}`, (cache) => {
          const id = cache.identify({ __typename: 'Message', id: messageId });
          cache.modify({ id, fields: { reaction: () => reaction } });
        }),
      });
    } catch (error) {
      presentError({ error });
    }
  };
}
