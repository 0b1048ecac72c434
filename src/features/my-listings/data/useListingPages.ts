import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FetchMyListingsDataDocument, useFetchMyListingsDataQuery } from '@/graphql/generated/my-listings';
import type { SearchParam } from '@/graphql/generated/schema';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';

interface FailedPage {
  /** Cursor of the page that is missing. */
  cursor: string;
  error: unknown;
}

const query = FetchMyListingsDataDocument;

/**
 * The seller's listings, page by page. A choice of filters that was shown before is there at once, while the server is
 * asked again.
 */
export function useListingPages(filters: SearchParam[]) {
  const client = useApolloClient();
  const variables = { filters };
  const { data, error, networkStatus, refetch } = useFetchMyListingsDataQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    // Edits of the cache must not ask the server for the list again.
    nextFetchPolicy: 'cache-first',
    // By default a refresh wipes what other documents know of these listings, such as the brand just added to one.
    refetchWritePolicy: 'merge',
    notifyOnNetworkStatusChange: true,
  });
  const cursor = data?.myListingsData?.nextPageCursor || undefined;
  /** A failed page is kept until one arrives: a list that seems to load again asks for its end again. */
  const [failedPage, setFailedPage] = useState<FailedPage>();

  const { run: loadMore } = useSingleAction(async () => {
    if (!cursor || networkStatus < NetworkStatus.ready) return;
    const request = { query, variables: { ...variables, nextPageCursor: cursor } };
    try {
      const page = await client.query({ ...request, fetchPolicy: 'no-cache' });
      setFailedPage(undefined);
      const held = client.cache.readQuery({ query, variables })?.myListingsData;
      // After a refresh the list may end elsewhere: listings would be missing in between.
      if (page.data && held?.nextPageCursor === cursor) {
        client.cache.writeQuery({ ...request, data: page.data });
      }
    } catch (failure) {
      setFailedPage({ cursor, error: failure });
    }
  });

  return {
    data: data?.myListingsData,
    error,
    /** Why the next page is missing. */
    pageError: failedPage && failedPage.cursor === cursor ? failedPage.error : undefined,
    isRefreshing: networkStatus === NetworkStatus.refetch,
    hasNextPage: cursor !== undefined,
    loadMore: useStableCallback(() => void loadMore()),
    refresh: useStableCallback(async () => {
      try {
        await refetch();
      } catch (failure) {
        // Errors of a list without rows are shown by the list itself.
        if (data) LDCommonNavs.presentError({ error: failure });
      }
    }),
  };
}
