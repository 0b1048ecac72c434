import { ListingState } from '@/graphql/generated/schema';

/** The item to which those of a feed are similar, as far as it is known. */
export interface SourceListing {
  listingId?: string;
  title?: string;
  categoryId?: string;
  imageUrl?: string;
  isRemoved: boolean;
}

interface ListingRecord {
  listingId?: string | null;
  title?: string | null;
  state?: ListingState | null;
  photos?: readonly { list?: { url?: string | null } | null }[] | null;
  listingCategory?: { categoryV2?: { id?: string | null } | null } | null;
}

export const isRemovedState = (state: ListingState | null | undefined) =>
  state === ListingState.Deleted || state === ListingState.Removed;

export const toSourceListing = (listing: ListingRecord | null | undefined): SourceListing => ({
  listingId: listing?.listingId || undefined,
  title: listing?.title ?? undefined,
  categoryId: listing?.listingCategory?.categoryV2?.id ?? undefined,
  imageUrl: listing?.photos?.[0]?.list?.url ?? undefined,
  isRemoved: isRemovedState(listing?.state),
});
