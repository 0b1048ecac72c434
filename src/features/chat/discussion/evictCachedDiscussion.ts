import type { ApolloCache } from '@apollo/client/cache';
import { useApolloClient } from '@apollo/client/react';
import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import type { ChatDiscussionInput } from '@/graphql/generated/schema';
import { toDiscussionInput, useDiscussionParams } from './useDiscussionParams';

/** The same conversation is cached once for each way in which it was opened. */
export function evictCachedDiscussion(cache: ApolloCache, input: ChatDiscussionInput) {
  const cached = cache.readQuery({ query: GetChatDiscussionDocument, variables: { input } })?.chatDiscussion;
  const discussionId = cached?.discussion?.id;
  const listingId = cached?.listing?.listingId;
  for (const key of [input, discussionId && { discussionId }, listingId && { listingId }]) {
    if (key) cache.evict({ id: 'ROOT_QUERY', fieldName: 'chatDiscussion', args: { input: key } });
  }
}

/** Forgets the open conversation, say after a block. */
export function useEvictCachedDiscussion() {
  const { cache } = useApolloClient();
  const input = toDiscussionInput(useDiscussionParams());
  return () => evictCachedDiscussion(cache, input);
}
