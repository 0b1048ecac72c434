import type { CommunityPostDetailsInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, invalidInput, notFound } from '../../errors';
import type { BackendModule } from '../../module';
import { LONGEST_TEXT } from '../chat/conversation';
import { linkPreviews } from '../listings/linkPreviews';
import { reports } from '../reports/reports';
import { answerQuestions, isAbout, isNeighborly, PAGE } from './answerQuestions';
import { describePost } from './describePost';
import { communityPosts } from './posts';
import { canRead, readableReplies } from './readablePosts';
import { ask, findPost, findReadablePost, remove, reply } from './writePosts';

/** What neighbors ask each other. */
export const communityModule: BackendModule = {
  name: 'community',
  resolvers: {
    Query: {
      communityFeed: (_, { input }, context) => answerQuestions(input, context, isNeighborly(input, context)),
      communitySearch: (_, { input }, context) => {
        const isNear = isNeighborly(input, context);
        const isMeant = isAbout(input, context);
        return answerQuestions(input, context, (question) => isNear(question) && isMeant(question));
      },
      myCommunityPosts: (_, { input }, context) => {
        const { id } = context.requireUser();
        return answerQuestions(input, context, ({ authorId }) => authorId === id);
      },
      myAnswersNeeded: (_, { input }, context) => {
        const { id } = context.requireUser();
        const isNear = isNeighborly(input, context);
        const isOpen = (questionId: string) => readableReplies(questionId, context).length === 0;
        return answerQuestions(
          input,
          context,
          (question) => question.authorId !== id && isNear(question) && isOpen(question.id),
        );
      },
      mySavedCommunityPosts: (_, { input }, context) => {
        const { id } = context.requireUser();
        return answerQuestions(input, context, ({ savedBy }) => savedBy.includes(id));
      },
      communityPostDetails: (_, { input }, context) => answerQuestion(input, context),
      linkPreviews: (_, { text }, context) => {
        if (text && text.length > LONGEST_TEXT) throw invalidInput('This text is too long.');
        return linkPreviews(text, context);
      },
    },
    Mutation: {
      createCommunityPost: (_, { input }, context) => ({ communityPostId: ask(input, context).id }),
      replyToCommunityPost: (_, { input }, context) => ({ communityPostId: reply(input, context).id }),
      removeCommunityPost: (_, { input }, context) => remove(input, context),
      voteOnCommunityPost: (_, { input }, context) => {
        const { id } = context.requireUser();
        const post = findReadablePost(input.communityPostId, context);
        const votes = choose(post.votes, id, input.action === 'ADD_UP_VOTE');
        communityPosts(context.world).change(post, { votes });
        return { success: true };
      },
      saveCommunityPost: (_, { input }, context) => {
        const { id } = context.requireUser();
        const post = findReadablePost(input.communityPostId, context);
        const savedBy = choose(post.savedBy, id, input.action === 'SAVE_POST');
        communityPosts(context.world).change(post, { savedBy });
        return { success: true };
      },
      reportCommunityPost: (_, { input }, context) => {
        const post = findPost(input.communityPostId, context);
        return report('COMMUNITY_POST', post.id, post.authorId, context);
      },
      reportCommunityUser: (_, { input }, context) => {
        const { authorId } = findPost(input.communityPostId, context);
        return report('USER', String(authorId), authorId, context);
      },
    },
  },
};

/** Adds or removes a person's choice, so that the same press twice counts once. */
const choose = (ids: readonly number[], id: number, isChosen: boolean) => [
  ...ids.filter((known) => known !== id),
  ...(isChosen ? [id] : []),
];

function report(
  kind: 'COMMUNITY_POST' | 'USER',
  subjectId: string,
  authorId: number,
  { world, requireUser }: RequestContext,
) {
  const { id: reporterId } = requireUser();
  if (reporterId === authorId) throw forbidden('This is your own post.');
  reports(world).add({ reporterId, kind, subjectId, reasonId: 'COMMUNITY', note: '' });
  return { success: true };
}

/** A question with a page of its replies, the oldest first. */
function answerQuestion({ communityPostId, pageCursor }: CommunityPostDetailsInput, context: RequestContext) {
  const { world, caller } = context;
  const question = findPost(communityPostId, context);
  if (question.questionId || !canRead(caller, question, world)) throw notFound();
  const posts = communityPosts(world);
  const after = posts.timeOf(pageCursor ?? '') ?? 0;
  const left = readableReplies(question.id, context).filter(({ posted }) => posted > after);
  const page = left.slice(0, PAGE);
  return {
    post: describePost(question, context),
    replies: page.map((post) => describePost(post, context)),
    pageCursor: left.length > page.length ? page.at(-1)?.id : null,
  };
}
