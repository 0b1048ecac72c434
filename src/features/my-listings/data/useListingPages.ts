import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { FetchMyListingsDataDocument, useFetchMyListingsDataQuery } from '@/graphql/generated/my-listings';
import type { SearchParam } from '@/graphql/generated/schema';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

const query = FetchMyListingsDataDocument;

/** Also for the question after a post: were its answer lost, sellers would miss what they posted, and post it again. */
const context = { httpOptions: { maxConnectionRetries: 3 } };

/**
 * The seller's listings, page by page. A choice of filters that was shown before is there at once, while the server is
 * asked again.
 */
export function useListingPages(filters: SearchParam[]) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const variables = { filters };
  const { data, error, networkStatus, refetch } = useFetchMyListingsDataQuery({
    variables,
    context,
    fetchPolicy: 'cache-and-network',
    // Edits of the cache must not ask the server for the list again.
    nextFetchPolicy: 'cache-first',
    // By default a refresh wipes what other documents know of these listings, such as the brand just added to one.
    refetchWritePolicy: 'merge',
    notifyOnNetworkStatusChange: true,
  });
  const cursor = data?.myListingsData?.nextPageCursor || undefined;

  return {
    data: data?.myListingsData,
    error,
    isRefreshing: networkStatus === NetworkStatus.refetch,
    hasNextPage: cursor !== undefined,
    /** Appends the next page. Rejects if it gets lost. */
    loadMore: useStableCallback(async () => {
      if (!cursor || networkStatus < NetworkStatus.ready) return;
      const request = { query, variables: { ...variables, nextPageCursor: cursor } };
      const page = await client.query({ ...request, fetchPolicy: 'no-cache' });
      const held = client.cache.readQuery({ query, variables })?.myListingsData;
      // After a refresh the list may end elsewhere: listings would be missing in between.
      if (page.data && held?.nextPageCursor === cursor) {
        client.cache.writeQuery({ ...request, data: page.data });
      }
    }),
    refresh: useStableCallback(async () => {
      try {
        await refetch();
      } catch (failure) {
        // Errors of a list without rows are shown by the list itself.
        if (data && navigation.isFocused()) LDCommonNavs.presentError({ error: failure });
      }
    }),
  };
}
