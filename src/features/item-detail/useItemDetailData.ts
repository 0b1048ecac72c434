import type { TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import { itemDetailPrefillListingDataVar } from '@/data/cache/prefill';
import { isItemId, sameId } from '@/data/ids';
import {
  GetItemDetailDataByItemIdDocument,
  type GetItemDetailDataByItemIdQueryVariables,
  GetItemDetailDataByListingIdDocument,
  type GetItemDetailDataByListingIdQuery,
  type GetItemDetailDataByListingIdQueryVariables,
} from '@/graphql/generated/item-detail';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import type { Listing } from '@/graphql/generated/schema';
import { useDocumentQuery } from '@/graphql/hooks';
import { useIsLoggedIn } from '@/state/session/session';
import { useSearchLocation } from '@/state/useSearchLocation';

export interface ItemDetailData {
  /** The server's answer, be it from an earlier visit. */
  listing?: ListingDetailFragment;
  /** What the opener knew of this item. */
  prefill?: Partial<Listing>;
  /** Only while there is no listing to show. */
  error?: Error;
  /** Rejects when the item can't be loaded again. */
  refetch: () => Promise<unknown>;
}

/** Both documents answer alike, each to its own kind of id. */
type ItemDocument = TypedDocumentNode<
  GetItemDetailDataByListingIdQuery,
  GetItemDetailDataByListingIdQueryVariables | GetItemDetailDataByItemIdQueryVariables
>;

/** The item behind a listing id or an item id. */
export function useItemDetailData(id: string): ItemDetailData {
  const [prefill] = useState(() => findPrefill(id));
  const [place] = useSearchLocation();
  const viewer = {
    isLoggedIn: useIsLoggedIn(),
    deviceLocation: place && { latitude: place.lat, longitude: place.lon },
  };
  const isByItemId = isItemId(id);
  const document = isByItemId ? GetItemDetailDataByItemIdDocument : GetItemDetailDataByListingIdDocument;
  const { data, previousData, error, loading, refetch } = useDocumentQuery(document as ItemDocument, {
    variables: isByItemId ? { ...viewer, itemId: Number(id) } : { ...viewer, listingId: id },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });

  // A sign-in or another place asks anew about the same item: the page stays meanwhile.
  const listing = (data ?? previousData)?.listing ?? undefined;
  const failure = error ?? (data && !loading ? noItem : undefined);
  return { listing, prefill, error: listing ? undefined : failure, refetch };
}

const noItem = new Error('The answer holds no item');

/** The last opener may have had another item in hand than the one that is shown now. */
function findPrefill(id: string) {
  const prefill = itemDetailPrefillListingDataVar();
  return prefill && (sameId(prefill.listingId, id) || sameId(prefill.id, id)) ? prefill : undefined;
}
