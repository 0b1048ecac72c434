import { MessageMetadataType } from '@/data/transforms/transformChatMessages';
import { randomUUID } from '@/platform/device/random';
import {
  clearLocalMessage,
  type LocalMessage,
  saveLocalMessage,
  selectLocalMessages,
} from '@/state/slices/messages';
import { store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** What is written, or the photo in its place; a message that is sent again keeps its id. */
export type MessageContent = Pick<LocalMessage, 'text' | 'photo'> & Partial<Pick<LocalMessage, 'sendId'>>;

/** Copies that stand in the conversation until the server's own message is there. */
export function useLocalMessage() {
  const { conversationKey, discussion, otherUserProfile, userId } = useDiscussionData();

  return {
    createLocalMessageValue({ text, photo, sendId = randomUUID() }: MessageContent): LocalMessage {
      // Phone clocks can be late: the copy would then stand among older messages.
      const earliest = Number(discussion?.lastPostDate ?? 0) + 0.001;
      const value: LocalMessage = {
        __typename: 'Message',
        id: `tmp-${randomUUID()}`,
        sendId,
        text,
        photo,
        recipientId: otherUserProfile?.id ?? null,
        senderId: Number(userId),
        sendDateString: String(Math.max(Date.now() / 1000, earliest)),
        metadataType: MessageMetadataType.Standard,
        metadata: null,
        reaction: null,
      };
      store.dispatch(saveLocalMessage({ discussionId: conversationKey, value }));
      return value;
    },
    clearLocalMessageValue(messageId: string) {
      store.dispatch(clearLocalMessage({ discussionId: conversationKey, messageId }));
    },
    /** Whether the copy still exists: copies are removed when their session ends. */
    hasLocalMessage: (messageId: string) =>
      selectLocalMessages(store.getState())[conversationKey]?.some(({ id }) => id === messageId) === true,
  };
}
