import { useApolloClient } from '@apollo/client/react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import {
  GetCommunityFeedDocument,
  GetCommunityPostDocument,
  GetCommunitySearchFeedDocument,
  GetMyAnswersNeededDocument,
  GetMySavedCommunityPostsDocument,
} from '@/graphql/generated/community';

/** Community reload: people who have blocked somebody no longer read them there. */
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
