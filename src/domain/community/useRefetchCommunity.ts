import { useApolloClient } from '@apollo/client/react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import {
  GetCommunityFeedDocument,
  GetCommunityPostDocument,
  GetCommunitySearchFeedDocument,
  GetMyAnswersNeededDocument,
  GetMySavedCommunityPostsDocument,
} from '@/graphql/generated/community';

/** Loads anew what is open of the community: whoever has blocked somebody no longer reads them there. */
export function useRefetchCommunity() {
  const client = useApolloClient();
  return {
    refetchCommunity: () =>
      refetchOpen(
        client,
        GetCommunityFeedDocument,
        GetCommunitySearchFeedDocument,
        GetMyAnswersNeededDocument,
        GetMySavedCommunityPostsDocument,
        GetCommunityPostDocument,
      ),
  };
}
