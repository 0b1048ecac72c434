import type { CommunityPostFragment } from '@/graphql/generated/community';
import { ModularFeedTileType } from '@/graphql/generated/schema';

type Changes = Partial<Omit<CommunityPostFragment, '__typename'>>;

const poster = (userId: number, name: string) => ({
  __typename: 'UserProfile' as const,
  userId,
  name,
  publicLocationName: 'Springfield, IL',
  notActive: false,
  avatars: null,
  avatarBadges: null,
});

/** A question asked by Rosa, who isn't the signed-in user. */
export const createQuestion = (id: string, changes: Changes = {}): CommunityPostFragment => ({
  __typename: 'CommunityPost',
  id,
  parentId: null,
  postDate: '2026-06-01T10:00:00Z',
  title: `Question ${id}`,
  description: null,
  upVoteCount: 0,
  replyCount: 0,
  hasUpVoted: false,
  hasSaved: false,
  poster: poster(50, 'Rosa'),
  linkPreviews: null,
  ...changes,
});

/** A reply written by Kyle. */
export const createReply = (id: string, parentId: string, changes: Changes = {}) =>
  createQuestion(id, {
    parentId,
    title: null,
    description: `Reply ${id}`,
    poster: poster(60, 'Kyle'),
    ...changes,
  });

/** Makes a post one of the signed-in user, whose id is 7. */
export const own = { poster: poster(7, 'Maya') };

export const feedOf = (...posts: CommunityPostFragment[]) => ({
  modularFeed: {
    looseTiles: posts.map((post) => ({
      __typename: 'ModularFeedTileCommunityPost' as const,
      tileId: post.id,
      tileType: ModularFeedTileType.CommunityPost,
      post,
    })),
    pageCursor: null as string | null,
  },
});
