import { useApolloClient } from '@apollo/client/react';
import { ListingState } from '@/graphql/generated/schema';
import { withinTime } from '@/platform/withinTime';
import { getMySellingListing } from './getMySellingListing';
import { updateListingInCache } from './listingCache';

/** Milliseconds that a seller waits for the answer. The sale's own notification tells them as well. */
const LONGEST_WAIT = 3000;

interface ArchivedListing {
  listingId: string;
  /** The state that the seller has seen. */
  state: ListingState | null;
}

/** Tells whether somebody has bought an item just before its seller archived it: it has to be sent all the same. */
export function useWasJustSold() {
  const client = useApolloClient();

  return async ({ listingId, state: seenState }: ArchivedListing): Promise<boolean> => {
    if (seenState === ListingState.Sold) return false;
    const answer = await withinTime(getMySellingListing(listingId, client), LONGEST_WAIT).catch(
      () => undefined,
    );
    const listing = answer?.data?.listing;
    if (listing?.state !== ListingState.Sold) return false;
    updateListingInCache({ id: listing.id, listingId, state: ListingState.Sold })(client.cache);
    return true;
  };
}
