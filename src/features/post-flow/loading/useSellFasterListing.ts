import { useEffect, useEffectEvent } from 'react';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';

/** What an edited listing can be promoted with belongs to the flow state. */
export function useSellFasterListing(listingId: string | undefined) {
  const { updateFlowState } = useListingFlowState();
  const { listing } = useGetMySellingListing(listingId);
  const publish = useEffectEvent(() => updateFlowState({ sellFasterListing: listing }));
  useEffect(() => publish(), [listing]);
}
