import { NetworkStatus } from '@apollo/client';
import { useState } from 'react';
import { type GetSavedRentalsQuery, useGetSavedRentalsQuery } from '@/graphql/generated/rentals';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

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
  const { rentals, pageCursor } = (answer.data ?? answer.previousData)?.savedRentals ?? {};
  const error = answer.error ?? pageError;

  const { run: fetchMoreSavedRentals } = useSingleAction(async () => {
    if (!pageCursor || error) return;
    try {
      await answer.fetchMore({ variables: { input: { pageCursor } } });
    } catch (failure) {
      setPageError(failure);
    }
  });

  return {
    savedRentals: rentals ?? [],
    loading: answer.networkStatus === NetworkStatus.loading,
    refreshing: answer.networkStatus === NetworkStatus.refetch,
    hasNextPage: Boolean(pageCursor) && !error,
    error,
    fetchMoreSavedRentals,
    refetch: () =>
      answer.refetch().then(
        () => setPageError(undefined),
        // Failures show as `error`.
        () => undefined,
      ),
  };
}
