import {
  type CreateUpdateListingMutationMutation,
  useCreateUpdateListingMutationMutation,
} from '@/graphql/generated/post-flow';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { useRefetchAllFeeds } from '../feed/useRefetchAllFeeds';
import { evictProfileListings } from './listingCache';
import { emitSellingEvent } from './sellingEvents';

export type PostedListing = NonNullable<CreateUpdateListingMutationMutation['createOrUpdateListingV2']>;

/** Creates a listing, or saves the changes to one. */
export function useItemPost() {
  const [send, { loading }] = useCreateUpdateListingMutationMutation({ update: evictProfileListings });
  const { refetchAllFeeds } = useRefetchAllFeeds();

  async function createOrUpdateListing(listingInput: ListingInputV2): Promise<{ listing: PostedListing }> {
    const { data } = await send({ variables: { listingInput } });
    emitSellingEvent({ newListingPosted: true });
    // Feeds below are loaded again, but nobody waits for them.
    refetchAllFeeds().catch(() => undefined);
    return { listing: data.createOrUpdateListingV2 };
  }

  return { createOrUpdateListing, uploadingListing: loading };
}
