import type { CommunityPost } from '../post/CommunityPost';

export type PostRow =
  | { type: 'post'; id: string; post: CommunityPost }
  | {
      type: 'reply';
      id: string;
      reply: CommunityPost;
      parentPost: CommunityPost;
      highlight: boolean;
      isLocalOnly: boolean;
    }
  | { type: 'no_replies'; id: 'no_replies' };

interface PostRowsOptions {
  parentPost: CommunityPost | undefined;
  replies: readonly CommunityPost[];
  /** Replies sent from here that aren't among the others yet. */
  localReplies: readonly CommunityPost[];
  /** Ids of posts that somebody has removed or hidden. */
  removed: readonly string[];
  /** The reply to point out. */
  replyId?: string;
}

/** The question, and below it what the neighbors say. */
export function buildPostRows({
  parentPost,
  replies,
  localReplies,
  removed,
  replyId,
}: PostRowsOptions): PostRow[] {
  if (!parentPost) return [];
  const question: PostRow = { type: 'post', id: parentPost.id, post: parentPost };
  const toRow = (reply: CommunityPost, isLocalOnly: boolean): PostRow => ({
    type: 'reply',
    id: reply.id,
    reply,
    parentPost,
    highlight: reply.id === replyId,
    isLocalOnly,
  });
  const answers = [
    ...replies.map((reply) => toRow(reply, false)),
    ...localReplies.map((reply) => toRow(reply, true)),
  ].filter(({ id }) => !removed.includes(id));
  if (!parentPost.replyCount && answers.length === 0)
    return [question, { type: 'no_replies', id: 'no_replies' }];
  return [question, ...answers];
}
