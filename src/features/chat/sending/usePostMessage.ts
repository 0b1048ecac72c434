import { useRef } from 'react';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePostMessageMutation } from '@/graphql/generated/chat';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useFailedMessage } from './useFailedMessage';
import { useLocalMessage } from './useLocalMessage';
import { usePostFirstMessage } from './usePostFirstMessage';

/** Refusals that the user can do something about: he is told, and the text is his again. */
const internalErrorCodes: readonly (string | undefined)[] = [
  '429',
  AUTH_ERROR_CODE.LEGACY_PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.CERTALO_VERIFICATION_REQUIRED,
];

/**
 * Shows a text in the conversation at once and sends it. One that can't be delivered stays there as failed; only
 * refusals that the user has to hear of reject, and leave nothing behind.
 */
export function usePostMessage() {
  const { discussion, onRefetch } = useDiscussionData();
  const { createLocalMessageValue, clearLocalMessageValue } = useLocalMessage();
  const { saveFailedMessageValue } = useFailedMessage();
  const [post] = usePostMessageMutation();
  const postFirstMessage = usePostFirstMessage();
  const lastPost = useRef<Promise<unknown>>(undefined);

  const send = async (text: string) => {
    if (!discussion) return postFirstMessage({ text });
    await post({ variables: { discussionId: discussion.id, text } });
  };

  return async function postMessage(text: string): Promise<void> {
    const copy = createLocalMessageValue(text);
    // One after the other: the server keeps the order in which they arrive.
    const previous = lastPost.current;
    const sending = (async () => {
      await previous?.catch(() => undefined);
      return send(text);
    })();
    lastPost.current = sending;
    try {
      await sending;
    } catch (error) {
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
