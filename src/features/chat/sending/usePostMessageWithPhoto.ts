import type { LocalPhoto } from '@/state/slices/messages';
import { useDeliverMessage } from './useDeliverMessage';
import { useExplainRefusal } from './useExplainRefusal';

/** Uploads and sends a photo. It stands in the conversation meanwhile, and can be sent again from there. */
export function usePostMessageWithPhoto() {
  const deliverMessage = useDeliverMessage();
  const explainRefusal = useExplainRefusal();

  return async function postMessageWithPhoto(photo: LocalPhoto): Promise<void> {
    const undelivered = await deliverMessage({ text: '', photo });
    if (undelivered) explainRefusal(undelivered.error);
  };
}
