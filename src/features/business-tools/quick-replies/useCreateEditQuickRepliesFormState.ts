import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { usePresentError } from '@/frame/usePresentError';
import type { QuickReply } from '@/navigation/routes/account';
import { createQuickReplyMessages as messages } from './quickReplies.messages';
import { useSaveQuickReplies } from './useSaveQuickReplies';

type QuickReplyForm = Pick<QuickReply, 'title' | 'message'> & { replyId?: string };

export const initialValues: QuickReplyForm = { title: '', message: '' };

/** `onSubmit` runs once the answer is saved. */
export function useCreateEditQuickRepliesFormState({ onSubmit }: { onSubmit?: () => void }) {
  const { formatMessage } = useIntl();
  const { createQuickReply, editQuickReply, loading } = useSaveQuickReplies();
  const presentError = usePresentError();

  const validationSchema = object({
    title: string().trim().required(formatMessage(messages.labelRequired)),
    message: string().trim().required(formatMessage(messages.messageRequired)),
  });

  async function handleSubmit({ replyId, title, message }: QuickReplyForm) {
    try {
      if (replyId) await editQuickReply({ replyId, title, message });
      else await createQuickReply({ title, message });
    } catch (error) {
      presentError({ error });
      return;
    }
    onSubmit?.();
  }

  return { initialValues, validationSchema, handleSubmit, loading };
}
