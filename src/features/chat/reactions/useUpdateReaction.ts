import { useAction } from '@/frame/useAction';
import { useSetMessageReactionMutation } from '@/graphql/generated/chat';

/** Gives a message another reaction, or none. It shows at once, and goes again if the server refuses. */
export function useUpdateReaction() {
  const [update] = useSetMessageReactionMutation();

  return useAction((messageId: string, reaction: string | null) =>
    update({
      variables: { messageId, reaction },
      optimisticResponse: { setMessageReaction: { __typename: 'Message', id: messageId, reaction } },
    }),
  );
}
