import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { FeedContentType } from '@/config/FeedContentType';
import { orderSearchParams } from '@/data/searchParams';
import { usePresentError } from '@/frame/usePresentError';
import {
  useCreateSearchAlertMutation,
  useDeleteSearchAlertByIdMutation,
} from '@/graphql/generated/search-alerts';
import {
  GetSimilarListingsAlertIdDocument,
  type GetSimilarListingsAlertIdQuery,
} from '@/graphql/generated/similar-items-alert';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useSearchLocation } from '@/state/useSearchLocation';
import { TEMP_ID } from './searchAlertConstants';
import { useAfterSignIn } from './useAfterSignIn';

type AlertRecord = NonNullable<GetSimilarListingsAlertIdQuery['similarListingAlert']>;

/**
 * Sets and removes the alert for items like one listing. Every screen that shows this alert follows at once, and goes
 * back if the server refuses.
 */
export function useSimilarItemsAlert(listingId: string | undefined, alert: AlertRecord | undefined) {
  const client = useApolloClient();
  const afterSignIn = useAfterSignIn();
  const [location] = useSearchLocation();
  const [createAlert, { loading: isCreating }] = useCreateSearchAlertMutation();
  const [deleteAlert, { loading: isDeleting }] = useDeleteSearchAlertByIdMutation();
  const presentError = usePresentError();

  const write = (cache: ApolloCache, alertId: string | null) => {
    if (alert) cache.modify({ id: cache.identify(alert), fields: { alertId: () => alertId } });
  };

  const create = useStableCallback(async (actor: 'system' | 'user') => {
    if (!listingId) return undefined;
    const place = location && {
      lat: location.lat || undefined,
      lon: location.lon || undefined,
      zipcode: location.zipcode,
    };
    const searchParams = orderSearchParams({
      listingId,
      QUERY_SOURCE: FeedContentType.SimilarListing,
      ...place,
      actor,
    });
    const { data } = await createAlert({
      variables: { searchParams },
      optimisticResponse: { createSearchAlert: TEMP_ID },
      update: (cache, { data: answer }) => write(cache, answer?.createSearchAlert ?? null),
      // Alert id query: the look-up has failed or is still running, so there was nothing to write to.
      refetchQueries: alert ? [] : [GetSimilarListingsAlertIdDocument],
    });
    return data.createSearchAlert;
  });

  return {
    loading: isCreating || isDeleting,

    /** Answers the new alert's id. Shows nothing when it fails. */
    saveSimilarItemsAlert: useStableCallback((isItemSaveAction = false) =>
      afterSignIn(() => create(isItemSaveAction ? 'system' : 'user')),
    ),

    /** Removes the alert. Shows by itself why that has failed, and rejects. */
    removeSimilarItemsAlert: useStableCallback(async (id: string | null | undefined) => {
      if (!id) return;
      try {
        await deleteAlert({
          variables: { id, source: FeedContentType.SimilarListing },
          optimisticResponse: { deleteSearchAlert: '' },
          update: (cache) => write(cache, null),
        });
      } catch (error) {
        presentError({ error });
        throw error;
      }
    }),

    /** Finds the id of an alert that was set elsewhere. Rejects if there is none after all. */
    findAlertId: useStableCallback(async () => {
      const { data } = await client.query({
        query: GetSimilarListingsAlertIdDocument,
        variables: { listingId: listingId ?? '' },
        fetchPolicy: 'network-only',
      });
      const alertId = data?.similarListingAlert?.alertId;
      if (!alertId) throw new Error('The server knows no alert for this listing');
      return alertId;
    }),
  };
}
