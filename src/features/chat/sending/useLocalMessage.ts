import { MessageMetadataType } from '@/data/transforms/transformChatMessages';
import { randomUUID } from '@/platform/random';
import { clearLocalMessage, type LocalMessage, saveLocalMessage } from '@/state/slices/messages';
import { useAppDispatch } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Copies that stand in the conversation until the server's own message is there. */
export function useLocalMessage() {
  const dispatch = useAppDispatch();
  const { conversationKey, discussion, otherUserProfile, userId } = useDiscussionData();

  return {
    createLocalMessageValue(text: string): LocalMessage {
      const previousPostDate = discussion?.lastPostDate ?? '0';
      const value: LocalMessage = {
        __typename: 'Message',
        id: `tmp-${randomUUID()}`,
        text,
        recipientId: Number(otherUserProfile?.id),
        senderId: Number(userId),
        // On a phone whose clock is late, it would stand among older messages.
        sendDateString: String(Math.max(Date.now() / 1000, Number(previousPostDate) + 0.001)),
        metadataType: MessageMetadataType.Standard,
        metadata: null,
        reaction: null,
        previousPostDate,
      };
      dispatch(saveLocalMessage({ discussionId: conversationKey, value }));
      return value;
    },
    clearLocalMessageValue(messageId: string) {
      dispatch(clearLocalMessage({ discussionId: conversationKey, messageId }));
    },
  };
}
