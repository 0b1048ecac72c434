import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useDeliverMessage } from './useDeliverMessage';
import { useExplainRefusal } from './useExplainRefusal';
import { useFailedMessage } from './useFailedMessage';

/** Refusals that people can do something about: they are told, and the text is theirs again. */
const internalErrorCodes: readonly (string | undefined)[] = [
  '429',
  AUTH_ERROR_CODE.LEGACY_PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.PHONE_VERIFICATION_REQUIRED,
  AUTH_ERROR_CODE.CERTALO_VERIFICATION_REQUIRED,
];

/** Sends a text and answers whether it arrived. Rejects where its writer gets it back, and leaves nothing behind. */
export function usePostMessage() {
  const deliverMessage = useDeliverMessage();
  const { clearFailedMessageValue } = useFailedMessage();
  const explainRefusal = useExplainRefusal();

  return async function postMessage(text: string): Promise<boolean> {
    const undelivered = await deliverMessage({ text });
    if (!undelivered) return true;
    const { id, error } = undelivered;
    if (internalErrorCodes.includes(GraphGQLErrorParser(error).code)) {
      clearFailedMessageValue(id);
      throw error;
    }
    explainRefusal(error);
    return false;
  };
}
