import type { LocalMessage } from '@/state/slices/messages';
import type { Messages } from '../discussion/transformDiscussion';

/**
 * The copies whose message the server doesn't list. A request can fail, or the app end, after the server has taken
 * what it was sent; its copy would then stand beside the message itself.
 */
export function withoutDelivered(copies: readonly LocalMessage[], messages: Messages): LocalMessage[] {
  const delivered = new Set(messages.map(({ sendId }) => sendId));
  return copies.filter(({ sendId }) => !delivered.has(sendId));
}
