import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePostMessageMutation } from '@/graphql/generated/chat';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useFailedMessage } from './useFailedMessage';
import { useLocalMessage } from './useLocalMessage';
import { usePostFirstMessage } from './usePostFirstMessage';

/** Refusals that people can do something about: they are told, and the text is theirs again. */
const internalErrorCodes: readonly (string | undefined)[] = [
  '429',
  AUTH_ERROR_CODE.LEGACY_PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.CERTALO_VERIFICATION_REQUIRED,
];

/** The newest message on its way, by conversation. It outlives the screen, and so does what waits behind it. */
const underway = new Map<string, Promise<unknown>>();

/**
 * Sends one message after the other, as the server keeps the order in which they arrive. What waits behind one that
 * fails, fails too: it would overtake it.
 */
function inOrder(conversation: string, send: () => Promise<unknown>): Promise<unknown> {
  const previous = underway.get(conversation)?.catch(() => {
    throw new Error('The message before this one was not delivered');
  });
  const sending = previous ? previous.then(send) : send();
  const settle = () => {
    if (underway.get(conversation) === sending) underway.delete(conversation);
  };
  underway.set(conversation, sending);
  sending.then(settle, settle);
  return sending;
}

/**
 * Shows a text in the conversation at once and sends it. One that can't be delivered stays there as failed; only
 * refusals that its writer has to hear of reject, and leave nothing behind.
 */
export function usePostMessage() {
  const { conversationKey, discussion, onRefetch, userId } = useDiscussionData();
  const { createLocalMessageValue, clearLocalMessageValue, hasLocalMessage } = useLocalMessage();
  const { saveFailedMessageValue } = useFailedMessage();
  const [post] = usePostMessageMutation();
  const postFirstMessage = usePostFirstMessage();

  /** `previousSendId` is that of the failed message that is sent again: the server may have taken it after all. */
  return async function postMessage(text: string, previousSendId?: string): Promise<void> {
    if (!userId) throw new Error('Nobody is known to write');
    const copy = createLocalMessageValue(text, previousSendId);
    const { sendId } = copy;
    try {
      await inOrder(`${userId}/${conversationKey}`, async () => {
        // Nothing goes out under the account of whoever signs in next.
        if (!hasLocalMessage(copy.id)) return;
        if (discussion) await post({ variables: { discussionId: discussion.id, text, sendId } });
        else await postFirstMessage({ text, sendId });
      });
    } catch (error) {
      if (!hasLocalMessage(copy.id)) return;
      if (internalErrorCodes.includes(GraphGQLErrorParser(error).code)) {
        clearLocalMessageValue(copy.id);
        throw error;
      }
      saveFailedMessageValue(copy);
      // The server may have taken it all the same, or have closed the conversation.
      onRefetch(true);
      return;
    }
    await onRefetch(true, () => clearLocalMessageValue(copy.id));
  };
}
