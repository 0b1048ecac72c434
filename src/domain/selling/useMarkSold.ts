import { useApolloClient } from '@apollo/client/react';
import { JUST_SOLD } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useMarkListingSoldMutation } from '@/graphql/generated/my-listings';
import { ListingState } from '@/graphql/generated/schema';
import { updateListingInCache } from './listingCache';

interface SoldListing {
  id: string | null;
  listingId: string;
}

/**
 * Marks a listing as sold, wherever it is seen. Rejects if somebody has bought it a moment before, so that sellers read
 * that they have to send it, and aren't asked who has it.
 */
export function useMarkSold() {
  const client = useApolloClient();
  const [markSold] = useMarkListingSoldMutation();

  return async ({ id, listingId }: SoldListing) => {
    const update = updateListingInCache({
      id,
      listingId,
      state: ListingState.Sold,
      itemActions: { allowRating: true },
    });
    try {
      await markSold({ variables: { listingId }, update });
    } catch (error) {
      if (GraphGQLErrorParser(error).code === JUST_SOLD) update(client.cache);
      throw error;
    }
  };
}
