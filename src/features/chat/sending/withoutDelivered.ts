import { sameId } from '@/data/ids';
import type { LocalMessage } from '@/state/slices/messages';
import type { Messages } from '../discussion/transformDiscussion';

/**
 * The copies whose message the server doesn't list. A request can fail, or the app end, after the server has taken
 * what it was sent; its copy would then stand beside the message itself.
 */
export function withoutDelivered(copies: readonly LocalMessage[], messages: Messages): LocalMessage[] {
  const unclaimed = [...messages];
  return copies.filter(({ senderId, text, previousPostDate }) => {
    const index = unclaimed.findIndex(
      (message) =>
        sameId(message.senderId, senderId) &&
        message.text?.trim() === text.trim() &&
        Number(message.sendDateString) > Number(previousPostDate),
    );
    if (index >= 0) unclaimed.splice(index, 1);
    return index < 0;
  });
}
