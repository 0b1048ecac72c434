import type {
  CreateCommunityPostInput,
  RemoveCommunityPostInput,
  ReplyToCommunityPostInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, invalidInput, notFound } from '../../errors';
import { typedText } from '../../typedText';
import { LONGEST_TEXT } from '../chat/conversation';
import { notifications } from '../inbox/notifications';
import { communityPosts, type Post } from './posts';
import { canRead } from './readablePosts';

const SHORTEST_TITLE = 10;
const LONGEST_TITLE = 300;

export function findPost(id: string, { world }: RequestContext): Post {
  const post = communityPosts(world).find(id);
  if (!post) throw notFound('This post is no longer available.');
  return post;
}

/** A post that this person can have come upon: a reply shows only below its question. */
export function findReadablePost(id: string, context: RequestContext): Post {
  const post = findPost(id, context);
  const question = post.questionId ? findPost(post.questionId, context) : post;
  const isReadable = [post, question].every((one) => canRead(context.caller, one, context.world));
  if (!isReadable) throw notFound('This post is no longer available.');
  return post;
}

export function ask(
  { title, description }: CreateCommunityPostInput,
  { world, requireUser }: RequestContext,
) {
  const { id: authorId } = requireUser();
  const question = typedText(title, LONGEST_TITLE);
  if (question.length < SHORTEST_TITLE) throw invalidInput('Please ask a little longer question.');
  const post = { authorId, title: question, description: typedText(description, LONGEST_TEXT) || undefined };
  return communityPosts(world).create(post);
}

/** Adds a reply, and tells whoever asked or has saved the question. */
export function reply({ parentId, ...input }: ReplyToCommunityPostInput, context: RequestContext) {
  const { world } = context;
  const author = context.requireUser();
  const question = findPost(parentId, context);
  if (question.questionId) throw notFound('Only questions can be answered.');
  const description = typedText(input.description, LONGEST_TEXT);
  if (!description) throw invalidInput('Please write something first.');
  if (!canRead(author, question, world)) throw forbidden("You can't answer this question.");

  const posts = communityPosts(world);
  const known = new Set(posts.repliesTo(question.id).map(({ id }) => id));
  const post = posts.create({ questionId: question.id, authorId: author.id, description });
  if (known.has(post.id)) return post;
  for (const ownerId of new Set([question.authorId, ...question.savedBy])) {
    if (ownerId === author.id || !canRead(world.people.find(ownerId), post, world)) continue;
    const whose = ownerId === question.authorId ? 'your question' : 'a question that you have saved';
    notifications(world).tell({
      ownerId,
      type: 'community_reply',
      text: `${author.name} has answered ${whose}: “${question.title}”`,
      picture: author.picture,
      actionPath: `community/post/${question.id}?replyId=${post.id}`,
    });
  }
  return post;
}

/** People delete what they have written, and hide what others have written below their own questions. */
export function remove({ communityPostId, action }: RemoveCommunityPostInput, context: RequestContext) {
  const post = findPost(communityPostId, context);
  if (action === 'REMOVE_POST') context.requireOneOf(post.authorId);
  else if (post.questionId) context.requireOneOf(findPost(post.questionId, context).authorId);
  else throw forbidden('Only replies can be hidden.');
  communityPosts(context.world).change(post, { isGone: true });
  return { success: true };
}
