import type { ChatRow } from '@/data/transforms/chatRows';
import { MessageMetadataType, transformChatMessages } from '@/data/transforms/transformChatMessages';
import type { PreviewCardProps } from '@/domain/chat/PreviewCard';
import type { LocalMessage } from '@/state/slices/messages';
import type { Message, Messages } from '../discussion/transformDiscussion';

export type DiscussionRow = ChatRow<PreviewCardProps>;

type Options = Parameters<typeof transformChatMessages<PreviewCardProps>>[1];

interface Unsent {
  sending: readonly LocalMessage[];
  failed: readonly LocalMessage[];
}

const dateOf = ({ item }: DiscussionRow) => ('dateSent' in item ? item.dateSent : item.date);

/** Turns a local copy into a message as the server would list it. */
function toMessage({ photo, ...copy }: LocalMessage): Message {
  const message = { ...copy, linkPreviews: null };
  if (!photo) return message;
  const { uri: url, width, height } = photo;
  const picture = { url, width, height };
  const photos = [{ small: picture, large: picture }];
  return {
    ...message,
    metadataType: MessageMetadataType.Photo,
    metadata: { photos, place: null, systemMessageContext: null },
  };
}

/** The copies as rows, oldest first. Whether they were delivered or seen isn't theirs to say. */
const toRows = (copies: readonly LocalMessage[], status: 'sending' | 'failed', options: Options) =>
  transformChatMessages(copies.map(toMessage).reverse(), options).map((row): DiscussionRow => {
    if (row.variant === 'chat' || row.variant === 'image') row.item.status = status;
    return row;
  });

/** The rows of a conversation, newest last: what the server has, and what the user wrote and it hasn't. */
export function buildChatRows(messages: Messages, { sending, failed }: Unsent, options: Options) {
  const rows = [...transformChatMessages(messages, options), ...toRows(failed, 'failed', options)].sort(
    (a, b) => dateOf(a).getTime() - dateOf(b).getTime(),
  );

  if (sending.length > 0) {
    // The mark moves on to the message that is being sent: nothing shifts once that is delivered.
    for (const { item } of rows) if ('status' in item && item.status === 'delivered') item.status = undefined;
  }
  return [...rows, ...toRows(sending, 'sending', options)];
}
