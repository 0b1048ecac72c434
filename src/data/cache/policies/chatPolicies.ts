import type { FieldPolicy, KeyArgsFunction, TypePolicies } from '@apollo/client/cache';
import { joinById, pagedField } from '../pagedField';

interface StoredChat {
  /** Newest first. */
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

const chatDiscussion: FieldPolicy<StoredChat> = {
  keyArgs: getChatKey,
  merge(existing, incoming, { args, readField }) {
    if (!existing?.discussion || !incoming.discussion) return incoming;
    const held = existing.discussion.messages ?? [];
    const received = incoming.discussion.messages ?? [];
    if (args?.input?.before) {
      const messages = joinById(held, received, readField);
      return { ...existing, discussion: { ...existing.discussion, messages } };
    }
    // Whoever reads older messages keeps them when the newest are renewed, unless others would be missing between.
    const messages = joinById(received, held, readField);
    const isConnected = messages.length < received.length + held.length;
    return isConnected ? { ...incoming, discussion: { ...incoming.discussion, messages } } : incoming;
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
  // Under an id of its own, an older page would take the place of the newest messages.
  Discussion: { keyFields: false },
  QuickReply: { keyFields: ['replyId'] },
};
