import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  type SellerInsightsListingFragmentForValidationFragment as EditedListing,
  SellerInsightsListingFragmentForValidationFragmentDoc,
} from '@/graphql/generated/seller-insights';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { InsightsListing } from './insightFragments';

export type ListingCheck = (listing: Partial<EditedListing>) => boolean;

interface EditListingFlow {
  markListingAsActedOn: (listing: InsightsListing) => void;
  /** Whether the listing now has what it lacked. */
  validateListingWasUpdated: ListingCheck;
  /** How many steps further than the photos stands what the listing lacks. */
  editAtStep?: number;
}

/** Opens a listing for editing, and looks at what has become of it when the seller is back. */
export function useSellerInsightsEditListingFlow({
  markListingAsActedOn,
  validateListingWasUpdated,
  editAtStep,
}: EditListingFlow) {
  const { cache } = useApolloClient();
  const edited = useRef<InsightsListing>(undefined);
  const isFocused = useIsFocused();

  const checkEdited = useEffectEvent(() => {
    const listing = edited.current;
    if (!isFocused || !listing) return;
    edited.current = undefined;
    const record = cache.readFragment<EditedListing>({
      id: cache.identify({ __typename: 'Listing', listingId: listing.listingId }),
      fragment: SellerInsightsListingFragmentForValidationFragmentDoc,
      returnPartialData: true,
    });
    if (record && validateListingWasUpdated(record)) markListingAsActedOn(listing);
  });
  useEffect(() => checkEdited(), [isFocused]);

  return {
    onListingPressed(listing: InsightsListing) {
      edited.current = listing;
      LDCommonNavs.editListing({ listingId: listing.listingId, id: listing.itemActions?.itemId }, editAtStep);
    },
  };
}
