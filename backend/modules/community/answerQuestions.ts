import { randomUUID } from 'node:crypto';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { distanceInMiles, findZipcode } from '../location/geocoder';
import { readSearchPlace } from '../location/readSearchPlace';
import { baseForm, contentWords } from '../search/words';
import { describePost } from './describePost';
import { communityPosts, type Post } from './posts';
import { canRead, readableReplies } from './readablePosts';

export const PAGE = 20;

/** Miles within which people count as neighbors. */
const REACH = 60;

/** A feed of the questions that fit, the latest first. */
export function answerQuestions(
  { pageCursor, searchParams }: ModularFeedInput,
  context: RequestContext,
  fits: (question: Post) => boolean,
) {
  const { world, caller } = context;
  const posts = communityPosts(world);
  const before = posts.timeOf(pageCursor ?? '') ?? Number.POSITIVE_INFINITY;
  const left = posts
    .questions()
    .filter((question) => question.posted < before && canRead(caller, question, world) && fits(question));
  const page = left.slice(0, PAGE);
  const sessionId = randomUUID();
  const keyword = searchParams?.find(({ key }) => key === 'q')?.value;
  return {
    looseTiles: page.map((question) => ({
      __typename: 'ModularFeedTileCommunityPost' as const,
      tileId: question.id,
      tileType: 'COMMUNITY_POST' as const,
      post: describePost(question, context),
    })),
    modules: [],
    filters: [],
    query: keyword ? { originalQuery: keyword } : undefined,
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: left.length > page.length ? page.at(-1)?.id : null,
  };
}

/** Whether somebody lives near enough to the place of a feed. */
export function isNeighborly({ searchParams }: ModularFeedInput, { world }: RequestContext) {
  const place = readSearchPlace(searchParams);
  return ({ authorId }: Post) => {
    const from = findZipcode(world.people.find(authorId)?.zipcode ?? '');
    return from !== undefined && distanceInMiles(from, place) <= REACH;
  };
}

/** Every word of the search stands in the question or in one of its replies. */
export function isAbout({ searchParams }: ModularFeedInput, context: RequestContext) {
  const wanted = contentWords(searchParams?.find(({ key }) => key === 'q')?.value ?? '').map(baseForm);
  return (question: Post) => {
    const texts = [question, ...readableReplies(question.id, context)];
    const words = texts.flatMap(({ title = '', description = '' }) =>
      contentWords(`${title} ${description}`),
    );
    const known = new Set(words.map(baseForm));
    return wanted.length > 0 && wanted.every((word) => known.has(word));
  };
}
