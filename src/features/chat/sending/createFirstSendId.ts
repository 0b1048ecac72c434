import { randomUUID } from '@/platform/device/random';
import { saveFirstTry, selectFirstTries } from '@/state/slices/messages';
import { store } from '@/state/store';

/**
 * The server may have the last try to begin a conversation though no answer came, also one from a form that was left:
 * the same text is the same message. An edited one is another.
 */
export function createFirstSendId(conversationKey: string, text: string): string {
  const latest = selectFirstTries(store.getState())[conversationKey];
  if (latest?.text === text) return latest.sendId;
  const sendId = randomUUID();
  store.dispatch(saveFirstTry({ discussionId: conversationKey, value: { text, sendId } }));
  return sendId;
}
