import type { ApolloCache, Modifiers, Reference } from '@apollo/client/cache';
import { ListingState } from '@/graphql/generated/schema';

/** For the `update` of a mutation: runs once the server has done it. */
type CacheUpdate = (cache: ApolloCache) => void;

interface ChangedListing {
  id?: string | null;
  listingId: string;
  state: ListingState;
  itemActions?: object | null;
}

type ListingRecord = {
  state?: ListingState | null;
  isSold?: boolean;
  isUnlisted?: boolean;
  itemActions?: object | null;
  popdown?: object | null;
};

type Lists = { myListingsData: { listings?: readonly Reference[] } | null };

/** Listing records are shared by item pages, chats, profiles and lists; some know them by item id only. */
function changeRecord(
  cache: ApolloCache,
  { id, listingId }: Pick<ChangedListing, 'id' | 'listingId'>,
  fields: Modifiers<ListingRecord>,
) {
  for (const ids of [{ listingId }, { id }]) {
    const record = cache.identify({ __typename: 'Listing', ...ids });
    if (record) cache.modify<ListingRecord>({ id: record, fields });
  }
}

/** Listing state and whether its buyer can be rated, changed everywhere. */
export const updateListingInCache =
  (listing: ChangedListing): CacheUpdate =>
  (cache) =>
    changeRecord(cache, listing, {
      state: () => listing.state,
      isSold: () => listing.state === ListingState.Sold,
      isUnlisted: () => listing.state === ListingState.Unlisted,
      // Cache modifiers that answer nothing would delete the field, and the list be loaded anew.
      itemActions: (known) => known && { ...known, ...listing.itemActions },
    });

/**
 * Takes listings out of My Listings, whatever its filters, once they are archived or brought back. The lists that they
 * belong to from now on ask the server when they are shown.
 */
export const removeListingFromCache =
  (listingIds: readonly string[], { isArchived = true } = {}): CacheUpdate =>
  (cache) => {
    const gone = new Set(listingIds);
    cache.modify<Lists>({
      fields: {
        myListingsData: (data, { readField }) => {
          if (!data || !('listings' in data)) return data;
          const listings = data.listings?.filter((listing) => {
            const listingId = readField<string>('listingId', listing);
            return listingId && !gone.has(listingId);
          });
          return { ...data, listings };
        },
      },
    });
    for (const listingId of gone) {
      // Sold listings stay sold.
      changeRecord(
        cache,
        { listingId },
        {
          state: (state) =>
            state === ListingState.Sold ? state : isArchived ? ListingState.Unlisted : ListingState.Listed,
          isUnlisted: (_, { readField }) => isArchived && readField('state') !== ListingState.Sold,
        },
      );
    }
    evictProfileListings(cache);
  };

/** Profile listings are dropped, so that profiles ask again what their owners sell. */
export const evictProfileListings: CacheUpdate = (cache) => {
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'userListings' });
};

export const removeListingPopdownFromCache =
  (listingId: string): CacheUpdate =>
  (cache) =>
    changeRecord(cache, { listingId }, { popdown: () => null });
