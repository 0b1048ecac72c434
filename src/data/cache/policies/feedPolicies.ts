import type { KeyArgsFunction, TypePolicies } from '@apollo/client/cache';
import { inputWithoutCursor, pagedField } from '../pagedField';

interface SearchParam {
  key: string;
  value?: string | null;
}

const PAGE_CURSOR = 'page_cursor';

/** Search parameters that don't change the results: the page and the session. */
const irrelevant = new Set([PAGE_CURSOR, 'searchSessionId']);

const compare = (a: SearchParam, b: SearchParam) => Number(a.key > b.key) - Number(a.key < b.key);

/** "search:cid=5:q=bike": one list per search, in whatever order its parameters come. */
export const getParamsKey: KeyArgsFunction = (args, { fieldName }) => {
  const params: readonly SearchParam[] = args?.params ?? [];
  const relevant = params.filter(({ key }) => !irrelevant.has(key)).sort(compare);
  return [fieldName, ...relevant.map(({ key, value }) => `${key}=${value}`)].join(':');
};

export const getPageCursor = (params: readonly SearchParam[] = []) =>
  params.find(({ key }) => key === PAGE_CURSOR)?.value;

/** For `fetchMore`. A `FeedProvider` keeps its further pages itself and only has its first one here. */
const feed = pagedField({
  keyArgs: inputWithoutCursor,
  getCursor: ({ input }) => input?.pageCursor,
  lists: ['looseTiles', 'modules', 'filters'],
});

export const feedPolicies: TypePolicies = {
  Query: {
    fields: {
      modularFeed: feed,
      communityFeed: feed,
      communitySearch: feed,
      couponsFeed: feed,
      itemDetailMoreItems: feed,
      localEventFeed: feed,
      localEventsSearch: feed,
      localNewsFeed: feed,
      myAnswersNeeded: feed,
      myCommunityPosts: feed,
      mySavedCommunityPosts: feed,
      rentals: feed,
      serviceListings: feed,
      search: pagedField({
        keyArgs: getParamsKey,
        getCursor: ({ params }) => getPageCursor(params),
        lists: ['feedItems'],
      }),
      followedSellerListings: pagedField({
        keyArgs: ['includeBanner'],
        getCursor: ({ pageCursor }) => pageCursor,
        lists: ['feedItems'],
      }),
    },
  },
};
