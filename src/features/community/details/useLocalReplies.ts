import { useState } from 'react';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import type { CommunityPost } from '../post/CommunityPost';

export type SentReply = Pick<CommunityPost, 'id' | 'description' | 'linkPreviews'>;

interface LocalRepliesOptions {
  /** Replies that the server has sent. */
  existingReplies: readonly CommunityPost[];
  /** Id of the question. */
  parentId: string;
}

/** The replies sent from this screen, which show at once. Each gives way to the server's copy when that arrives. */
export function useLocalReplies({ existingReplies, parentId }: LocalRepliesOptions) {
  const { user } = useCurrentUser();
  const [sent, setSent] = useState<readonly CommunityPost[]>([]);
  const [lastLocalReplyId, setLastLocalReplyId] = useState<string>();
  const existing = new Set(existingReplies.map(({ id }) => id));
  return {
    localReplies: sent.filter(({ id }) => !existing.has(id)),
    lastLocalReplyId,
    /** Answers whether the reply can be shown: that takes the author's profile, which comes after the sign-in. */
    handleNewReply(reply: SentReply): boolean {
      setLastLocalReplyId(reply.id);
      const profile = user?.profile;
      if (!profile) return false;
      const { userId, name, avatars, avatarBadges, location } = profile;
      const added: CommunityPost = {
        __typename: 'CommunityPost',
        ...reply,
        parentId,
        title: null,
        postDate: new Date().toISOString(),
        upVoteCount: 0,
        replyCount: 0,
        hasUpVoted: false,
        hasSaved: null,
        poster: {
          __typename: 'UserProfile',
          userId,
          name,
          avatars,
          avatarBadges,
          publicLocationName: location?.publicName ?? null,
          notActive: null,
        },
      };
      setSent((known) => [...known, added]);
      return true;
    },
  };
}
