import { GetQuickRepliesDocument, useDeleteQuickReplyMutation } from '@/graphql/generated/quick-replies';

/** Rejects if the answer is still there. */
export function useDeleteQuickReply() {
  const [send] = useDeleteQuickReplyMutation({ refetchQueries: [GetQuickRepliesDocument] });
  return {
    async deleteQuickReply(replyId: string) {
      await send({ variables: { input: { replyId } } });
    },
  };
}
