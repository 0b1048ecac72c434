import { useEffect } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useSharedList } from '@/frame/useSharedList';
import {
  PUBLIC_PROFILE_USER_LISTINGS_QUERY,
  type PublicProfileUserListingsQueryVariables,
} from '@/graphql/generated/profiles';

/** Items that somebody sells and has sold, page by page. */
export function useSellerItems(userId: string, limit = 6) {
  const variables: PublicProfileUserListingsQueryVariables = { userId, limit };
  const list = useSharedList(PUBLIC_PROFILE_USER_LISTINGS_QUERY, {
    variables,
    nextPage: ({ userListings }) =>
      userListings?.pageCursor ? { pageCursor: userListings.pageCursor } : undefined,
  });
  const { error } = list;

  useEffect(() => {
    if (error) LdAnalyticsDebug.logError(error, 'Items of a seller');
  }, [error]);

  return {
    listings: list.data?.userListings?.listings,
    error,
    refetch: list.refresh,
    loadingFirstPage: !list.data && !error,
    hasMoreItems: list.hasNextPage,
    loadMore: list.loadMore,
  };
}
