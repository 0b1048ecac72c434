import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useSimilarItemsAlert } from '@/domain/alerts/useSimilarItemsAlert';
import { useSimilarItemsAlertToast } from '@/domain/alerts/useSimilarItemsAlertToast';
import {
  GetSimilarListingsAlertIdDocument,
  useGetSimilarListingsAlertIdQuery,
} from '@/graphql/generated/similar-items-alert';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { countListsHolding } from '../lists/countListsHolding';

/** Removes the alert for similar items when an item leaves its last list. */
export function useRemoveSimilarItemsAlertOnUnsaveListing() {
  const client = useApolloClient();
  const [listingId, setListingId] = useState<string>();
  const { data } = useGetSimilarListingsAlertIdQuery({
    variables: { listingId: listingId ?? '' },
    skip: !listingId,
    fetchPolicy: 'cache-only',
  });
  const record = data?.similarListingAlert ?? undefined;
  const similarItemsAlertId = record?.alertId;
  const alert = useSimilarItemsAlert(listingId, record);
  const { showAlertRemovedToast } = useSimilarItemsAlertToast({ ...alert, similarItemsAlertId });

  return {
    /** Rejects when the alert can't be removed, which has been shown by then. */
    handleUnsavedListing: useStableCallback(async (unsavedListingId: string) => {
      // The toast's "Undo" is about this one.
      setListingId(unsavedListingId);
      const lookUps = Promise.all([
        countListsHolding(client, unsavedListingId),
        client.query({
          query: GetSimilarListingsAlertIdDocument,
          variables: { listingId: unsavedListingId },
          fetchPolicy: 'network-only',
        }),
      ]);
      // Unless it is certain that no list holds the item, its alert stays.
      const [count, answer] = (await lookUps.catch(() => undefined)) ?? [];
      const id = answer?.data?.similarListingAlert?.alertId;
      if (count !== 0 || !id) return;
      await alert.removeSimilarItemsAlert(id);
      showAlertRemovedToast();
    }),
  };
}
