import { useRefetchAllFeeds } from '@/domain/feed/useRefetchAllFeeds';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { evictProfileListings } from '@/domain/selling/listingCache';
import { emitSellingEvent } from '@/domain/selling/sellingEvents';
import {
  type CreateUpdateListingMutationMutation,
  useCreateUpdateListingMutationMutation,
} from '@/graphql/generated/post-flow';
import { toListingInput } from './toListingInput';

export type PostedListing = NonNullable<CreateUpdateListingMutationMutation['createOrUpdateListingV2']>;

/** Creates a listing from a draft, or saves the changes to one. */
export function useItemPost() {
  const [send, { loading }] = useCreateUpdateListingMutationMutation({ update: evictProfileListings });
  const { refetchAllFeeds } = useRefetchAllFeeds();

  async function createOrUpdateListing(draft: ListingDraft): Promise<{ listing: PostedListing }> {
    const { data } = await send({ variables: { listingInput: toListingInput(draft) } });
    emitSellingEvent({ newListingPosted: true });
    // Nobody waits for the feeds that lie below.
    refetchAllFeeds().catch(() => undefined);
    return { listing: data.createOrUpdateListingV2 };
  }

  return { createOrUpdateListing, uploadingListing: loading };
}
