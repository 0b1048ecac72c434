import {
  GetQuickRepliesDocument,
  useCreateQuickReplyMutation,
  useEditQuickReplyMutation,
} from '@/graphql/generated/quick-replies';
import type { CreateQuickReplyInput, EditQuickReplyInput } from '@/graphql/generated/schema';

const options = { refetchQueries: [GetQuickRepliesDocument] };

export function useSaveQuickReplies() {
  const [create, creation] = useCreateQuickReplyMutation(options);
  const [edit, change] = useEditQuickReplyMutation(options);
  return {
    async createQuickReply(input: CreateQuickReplyInput) {
      await create({ variables: { input } });
    },
    async editQuickReply(input: EditQuickReplyInput) {
      await edit({ variables: { input } });
    },
    loading: creation.loading || change.loading,
  };
}
