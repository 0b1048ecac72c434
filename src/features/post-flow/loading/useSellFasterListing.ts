import { useEffect, useEffectEvent } from 'react';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { MY_OFFERS_LISTING_DASHBOARD_DATA } from '@/graphql/generated/handwritten/listing-dashboard';
import { useDocumentQuery } from '@/graphql/hooks';

/** What an edited listing can be promoted with belongs to the flow state. */
export function useSellFasterListing(listingId: string | undefined) {
  const { asyncUpdateFlowState } = useListingFlowState();
  const { data } = useDocumentQuery(MY_OFFERS_LISTING_DASHBOARD_DATA, {
    variables: { listingId: listingId ?? '' },
    skip: !listingId,
    fetchPolicy: 'network-only',
  });
  const listing = data?.listingDashboardData?.listing ?? undefined;
  const publish = useEffectEvent(() => asyncUpdateFlowState({ sellFasterListing: listing }));
  useEffect(() => publish(), [listing]);
}
