import { clearFailedMessage, type LocalMessage, saveFailedMessage } from '@/state/slices/messages';
import { useAppDispatch } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Messages that couldn't be sent stay in the conversation until the user tries again or removes them. */
export function useFailedMessage() {
  const dispatch = useAppDispatch();
  const { conversationKey: discussionId } = useDiscussionData();
  return {
    saveFailedMessageValue: (value: LocalMessage) => dispatch(saveFailedMessage({ discussionId, value })),
    clearFailedMessageValue: (messageId: string) => dispatch(clearFailedMessage({ discussionId, messageId })),
  };
}
