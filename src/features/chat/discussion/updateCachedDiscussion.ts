import type { ApolloCache } from '@apollo/client/cache';
import { sameId } from '@/data/ids';
import type { DiscussionRequestStatus } from '@/graphql/generated/schema';

interface CachedDiscussion {
  id: string;
  pinned?: boolean | null;
  request?: { status: DiscussionRequestStatus } | null;
}

/**
 * Changes a conversation wherever the cache holds it: under its own id, under its listing and under the other person,
 * by which it may have been opened.
 */
export function updateCachedDiscussion(
  cache: ApolloCache,
  discussionId: string,
  change: (discussion: CachedDiscussion) => CachedDiscussion,
) {
  cache.modify<{ chatDiscussion: { discussion?: CachedDiscussion | null } | null }>({
    id: 'ROOT_QUERY',
    fields: {
      chatDiscussion(cached) {
        const discussion = cached && 'discussion' in cached ? cached.discussion : undefined;
        if (!discussion || !sameId(discussion.id, discussionId)) return cached;
        return { ...cached, discussion: change(discussion) };
      },
    },
  });
}
