import { useApolloClient } from '@apollo/client/react';

/** Those that show what others have written. */
const SHOW_POSTS = [
  'GetCommunityFeed',
  'GetCommunitySearchFeed',
  'GetMyAnswersNeeded',
  'GetMySavedCommunityPosts',
  'GetCommunityPost',
];

/** Loads anew what is open of the community: whoever has blocked somebody no longer reads them there. */
export function useRefetchCommunity() {
  const client = useApolloClient();
  return {
    /** Isn't waited for, and never rejects: each screen shows its own failure. */
    refetchCommunity: () => {
      client
        .refetchQueries({
          include: 'active',
          onQueryUpdated: ({ queryName = '' }) => SHOW_POSTS.includes(queryName),
        })
        .catch(() => undefined);
    },
  };
}
