import { NetworkStatus } from '@apollo/client';
import { useState } from 'react';
import { type GetSavedRentalsQuery, useGetSavedRentalsQuery } from '@/graphql/generated/rentals';

export type SavedRental = NonNullable<NonNullable<GetSavedRentalsQuery['savedRentals']>['rentals']>[number];

/** The saved homes, page by page. */
export function useGetSavedRentals() {
  const answer = useGetSavedRentalsQuery({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const [pageError, setPageError] = useState<unknown>();
  // A failed refresh takes nothing away.
  const data = answer.data ?? answer.previousData;
  const pageCursor = data?.savedRentals?.pageCursor;

  async function fetchMoreSavedRentals() {
    if (!pageCursor) return;
    try {
      await answer.fetchMore({ variables: { input: { pageCursor } } });
      setPageError(undefined);
    } catch (failure) {
      setPageError(failure);
      throw failure;
    }
  }

  return {
    savedRentals: data && (data.savedRentals?.rentals ?? []),
    refreshing: answer.networkStatus === NetworkStatus.refetch,
    hasNextPage: Boolean(pageCursor),
    error: answer.error ?? pageError,
    fetchMoreSavedRentals,
    refetch: () =>
      answer.refetch().then(
        () => setPageError(undefined),
        // Failures show as `error`.
        () => undefined,
      ),
  };
}
