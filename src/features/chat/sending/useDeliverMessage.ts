import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import { usePostMessageMutation } from '@/graphql/generated/chat';
import { withinTime } from '@/platform/withinTime';
import { isSessionOf } from '@/state/session/isSessionOf';
import type { LocalMessage } from '@/state/slices/messages';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { inOrder } from './inOrder';
import { useFailedMessage } from './useFailedMessage';
import { type MessageContent, useLocalMessage } from './useLocalMessage';
import { usePostFirstMessage } from './usePostFirstMessage';

const LONGEST_WAIT = 20_000;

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
    const conversation = `${userId}/${conversationKey}`;
    const sendNow = async (photoUuids?: string[]) => {
      // Nothing goes out under the account of whoever signs in next.
      if (!hasLocalMessage(id)) return;
      if (discussion) await post({ variables: { discussionId: discussion.id, text, photoUuids, sendId } });
      else await postFirstMessage({ text, sendId });
    };
    if (!photo) {
      await inOrder(conversation, () => sendNow());
      return;
    }
    // What is written after a photo is often about it. It waits, but neither for long nor for one that fails.
    const latest = performance.now() + LONGEST_WAIT;
    const upload = uploadPhotoFiles([photo.uri]);
    const settled = upload.catch(() => undefined);
    const isSent = await inOrder(conversation, async () => {
      const photoUuids = await withinTime(settled, latest - performance.now()).catch(() => undefined);
      if (photoUuids) await sendNow(photoUuids);
      return photoUuids !== undefined;
    });
    if (isSent) return;
    const photoUuids = await upload;
    await inOrder(conversation, () => sendNow(photoUuids));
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
