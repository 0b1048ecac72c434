import type { ApolloCache, TypePolicies } from '@apollo/client/cache';
import { pagedField } from '../pagedField';

const followList = pagedField({
  // User ids come as a number or as a text.
  keyArgs: (args) => String(args?.userId),
  getCursor: ({ nextPageCursor }) => nextPageCursor,
  lists: ['relationships'],
});

export const peoplePolicies: TypePolicies = {
  Query: {
    fields: {
      userFollowersPaged: followList,
      userFollowingsPaged: followList,
      fetchBlockedUsers: pagedField({
        keyArgs: false,
        getCursor: ({ input }) => input?.nextPageCursor,
        lists: ['blockedUsers'],
      }),
      userListings: pagedField({
        keyArgs: ['userId', 'filters'],
        getCursor: ({ pageCursor }) => pageCursor,
        lists: ['listings'],
      }),
      merchantItems: pagedField({
        keyArgs: ['uuid'],
        getCursor: ({ continuationToken }) => continuationToken,
        lists: ['items'],
      }),
    },
  },
  // Documents select different parts of a person, often without the id.
  User: { keyFields: false, merge: true },
  FollowingUser: { keyFields: ['userId'] },
};

/** Lets both follow lists of a user load anew when they are shown next. */
export function evictFollowLists(cache: ApolloCache, userId: string) {
  for (const fieldName of ['userFollowersPaged', 'userFollowingsPaged']) {
    cache.evict({ id: 'ROOT_QUERY', fieldName, args: { userId } });
  }
  cache.gc();
}
