import { useApolloClient } from '@apollo/client/react';
import { hasPlace } from '@/domain/location/LocationDetails';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GetShippabilityDocument } from '@/graphql/generated/post-flow';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';

/** Asks the server whether the draft can be shipped from its place. Without an answer the last one stays. */
export function useShippabilityModel() {
  const client = useApolloClient();
  const { updateFlowState } = useListingFlowState();
  const { run: ask } = useLatestCall((draft: ListingDraft) =>
    client.query({
      query: GetShippabilityDocument,
      fetchPolicy: 'network-only',
      variables: {
        postSessionId: draft.postSessionId,
        title: draft.title ?? '',
        categoryId: draft.categoryId ?? '',
        description: draft.postDescription,
        latitude: draft.location.lat?.toString() ?? '',
        longitude: draft.location.lon?.toString() ?? '',
        zipcode: draft.location.zipcode,
      },
    }),
  );

  return {
    async queryShippabilityForDraft(draft: ListingDraft) {
      if (!hasPlace(draft.location)) return;
      try {
        const answer = await ask(draft);
        const shippability = answer?.data?.shippability;
        if (shippability) updateFlowState({ shippability });
      } catch {
        // The seller can go on: the price and the category decide then.
      }
    },
  };
}
