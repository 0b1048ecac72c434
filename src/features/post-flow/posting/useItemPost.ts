import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { emitSellingEvent } from '@/domain/selling/sellingEvents';
import {
  type CreateUpdateListingMutationMutation,
  useCreateUpdateListingMutationMutation,
} from '@/graphql/generated/post-flow';
import { toListingInput } from './toListingInput';

export type PostedListing = NonNullable<CreateUpdateListingMutationMutation['createOrUpdateListingV2']>;

/** Creates a listing from a draft, or saves the changes to one. */
export function useItemPost() {
  const [send, { loading }] = useCreateUpdateListingMutationMutation();

  async function createOrUpdateListing(draft: ListingDraft): Promise<{ listing: PostedListing }> {
    const { data } = await send({ variables: { listingInput: toListingInput(draft) } });
    emitSellingEvent({ newListingPosted: true });
    return { listing: data.createOrUpdateListingV2 };
  }

  return { createOrUpdateListing, uploadingListing: loading };
}
