import type {
  FieldPolicy,
  KeyArgsFunction,
  Reference,
  StoreObject,
  TypePolicies,
} from '@apollo/client/cache';
import { sameId } from '@/data/ids';
import { joinById, pagedField } from '../pagedField';

interface StoredChat {
  /** Messages come newest first. */
  discussion?: { messages?: readonly unknown[] | null } | null;
}

/**
 * One entry per discussion, under the name that `modify` and `evict` build as well. A seller has several chats on
 * one listing, so the listing's id names a chat only until it has an id of its own.
 */
const getChatKey: KeyArgsFunction = (args) => {
  const input = args?.input ?? {};
  const name = ['discussionId', 'listingId', 'otherUserIds'].find((candidate) => input[candidate]);
  return name && `chatDiscussion(${JSON.stringify({ [name]: input[name] })})`;
};

/** So many newest messages are kept of a conversation that is left open; scrolling brings the rest. */
const KEPT = 200;

const chatDiscussion: FieldPolicy<StoredChat> = {
  keyArgs: getChatKey,
  merge(existing, incoming, { args, readField }) {
    if (!existing?.discussion || !incoming.discussion) return incoming;
    const held = existing.discussion.messages ?? [];
    const received = incoming.discussion.messages ?? [];
    const before = args?.input?.before;
    if (before) {
      // An older page counts only if it continues the oldest message here: others would be missing between.
      const oldest = held.at(-1) as Reference | StoreObject | undefined;
      if (!oldest || !sameId(readField<string>('id', oldest), before)) return existing;
      const messages = joinById(held, received, readField);
      return { ...existing, discussion: { ...existing.discussion, messages } };
    }
    // Older messages stay when the newest are renewed, unless others would be missing between.
    const messages = joinById(received, held, readField);
    const isConnected = messages.length < received.length + held.length;
    if (!isConnected) return incoming;
    const kept = messages.slice(0, Math.max(KEPT, held.length));
    return { ...incoming, discussion: { ...incoming.discussion, messages: kept } };
  },
};

export const chatPolicies: TypePolicies = {
  Query: {
    fields: {
      chatDiscussion,
      sellerDiscussionsPaged: pagedField({
        keyArgs: ['data', ['itemId', 'listingId']],
        getCursor: ({ data }) => data?.before || data?.after,
        lists: ['discussions'],
      }),
      suggestedContacts: pagedField({
        keyArgs: ['input', ['contactType']],
        getCursor: ({ input }) => input?.pageCursor,
        lists: ['suggestedContacts'],
      }),
    },
  },
  // Discussions get no id of their own: an older page would replace the newest messages.
  Discussion: { keyFields: false },
  QuickReply: { keyFields: ['replyId'] },
};
