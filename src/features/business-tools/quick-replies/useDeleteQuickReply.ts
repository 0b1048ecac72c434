import { useApolloClient } from '@apollo/client/react';
import { sendOrAsk } from '@/data/sendOrAsk';
import { GetQuickRepliesDocument, useDeleteQuickReplyMutation } from '@/graphql/generated/quick-replies';

/** Deletes a quick reply; rejects if it is still there. */
export function useDeleteQuickReply() {
  const client = useApolloClient();
  const [send] = useDeleteQuickReplyMutation({ refetchQueries: [GetQuickRepliesDocument] });
  return {
    async deleteQuickReply(replyId: string) {
      await sendOrAsk(
        () => send({ variables: { input: { replyId } } }),
        async () => {
          const { data } = await client.query({
            query: GetQuickRepliesDocument,
            fetchPolicy: 'network-only',
          });
          return data && !data.quickReplies?.some((reply) => reply.replyId === replyId);
        },
      );
    },
  };
}
