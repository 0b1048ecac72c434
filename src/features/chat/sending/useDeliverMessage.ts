import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import { usePostMessageMutation } from '@/graphql/generated/chat';
import { isSessionOf } from '@/state/session/isSessionOf';
import type { LocalMessage } from '@/state/slices/messages';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { inOrder } from './inOrder';
import { useFailedMessage } from './useFailedMessage';
import { type MessageContent, useLocalMessage } from './useLocalMessage';
import { usePostFirstMessage } from './usePostFirstMessage';

/** A message that wasn't delivered; it stands in the conversation as failed. */
interface Undelivered {
  id: string;
  error: unknown;
}

/**
 * The one way out for texts and photos, also when they are sent again: the server knows them by their `sendId`. Each
 * shows in the conversation at once, and stays there until the server has it.
 */
export function useDeliverMessage() {
  const { conversationKey, discussion, onRefetch, userId } = useDiscussionData();
  const { createLocalMessageValue, clearLocalMessageValue, hasLocalMessage } = useLocalMessage();
  const { saveFailedMessageValue } = useFailedMessage();
  const uploadPhotoFiles = useUploadPhotoFiles();
  const [post] = usePostMessageMutation();
  const postFirstMessage = usePostFirstMessage();

  async function send({ id, text, photo, sendId }: LocalMessage) {
    // A photo takes its turn once it is uploaded: no text has to wait for that.
    const photoUuids = photo && (await uploadPhotoFiles([photo.uri]));
    await inOrder(`${userId}/${conversationKey}`, async () => {
      // Nothing goes out under the account of whoever signs in next.
      if (!hasLocalMessage(id)) return;
      if (discussion) await post({ variables: { discussionId: discussion.id, text, photoUuids, sendId } });
      else await postFirstMessage({ text, sendId });
    });
  }

  return async function deliverMessage(content: MessageContent): Promise<Undelivered | undefined> {
    if (!userId) throw new Error('Nobody is known to write');
    // The session may have ended while a photo was being picked.
    if (!isSessionOf(userId)) return undefined;
    const copy = createLocalMessageValue(content);
    try {
      await send(copy);
    } catch (error) {
      if (!hasLocalMessage(copy.id)) return undefined;
      saveFailedMessageValue(copy);
      // The server may have taken the message all the same, or have closed the conversation.
      onRefetch(true);
      return { id: copy.id, error };
    }
    if (!hasLocalMessage(copy.id)) return undefined;
    await onRefetch(true, () => clearLocalMessageValue(copy.id));
    return undefined;
  };
}
