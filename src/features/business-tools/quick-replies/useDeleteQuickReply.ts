import { GetQuickRepliesDocument, useDeleteQuickReplyMutation } from '@/graphql/generated/quick-replies';

/** Deletes a quick reply; rejects if it is still there. */
export function useDeleteQuickReply() {
  const [send] = useDeleteQuickReplyMutation({ refetchQueries: [GetQuickRepliesDocument] });
  return {
    async deleteQuickReply(replyId: string) {
      await send({ variables: { input: { replyId } } });
    },
  };
}
