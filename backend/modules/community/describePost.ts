import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { linkPreviews } from '../listings/linkPreviews';
import type { Post } from './posts';
import { readableReplies } from './readablePosts';

export function describePost(post: Post, context: RequestContext): Answered<'CommunityPost'> {
  const { world, caller } = context;
  const isCallerIn = (ids: readonly number[]) => caller !== undefined && ids.includes(caller.id);
  return {
    id: post.id,
    parentId: post.questionId,
    postDate: new Date(post.posted).toISOString(),
    title: post.title,
    description: post.description,
    upVoteCount: post.votes.length,
    replyCount: post.questionId ? 0 : readableReplies(post.id, context).length,
    hasUpVoted: isCallerIn(post.votes),
    hasSaved: isCallerIn(post.savedBy),
    poster: world.people.find(post.authorId),
    linkPreviews: {
      titleLinkPreviews: linkPreviews(post.title, context),
      descriptionLinkPreviews: linkPreviews(post.description, context),
    },
  };
}
