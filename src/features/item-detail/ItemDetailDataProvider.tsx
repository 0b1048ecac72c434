import type { TypedDocumentNode } from '@apollo/client';
import { type PropsWithChildren, useState } from 'react';
import { itemDetailPrefillListingDataVar } from '@/data/cache/prefill';
import { isItemId, sameId } from '@/data/ids';
import type { ItemDetailParams } from '@/domain/listing/useItemDetailNavigation';
import {
  GetItemDetailDataByItemIdDocument,
  type GetItemDetailDataByItemIdQueryVariables,
  GetItemDetailDataByListingIdDocument,
  type GetItemDetailDataByListingIdQuery,
  type GetItemDetailDataByListingIdQueryVariables,
} from '@/graphql/generated/item-detail';
import { useDocumentQuery } from '@/graphql/hooks';
import { useIsLoggedIn } from '@/state/session/session';
import { useSearchLocation } from '@/state/useSearchLocation';
import { ItemDetailDataContext } from './ItemDetailDataContext';

/** Queries by listing id and by item id, which have the same answer. */
type ItemDocument = TypedDocumentNode<
  GetItemDetailDataByListingIdQuery,
  GetItemDetailDataByListingIdQueryVariables | GetItemDetailDataByItemIdQueryVariables
>;

interface ItemDetailDataProviderProps extends PropsWithChildren {
  params: ItemDetailParams;
}

/** Loads one item and gives it to all below, who read it with `useItemDetailData`. */
export function ItemDetailDataProvider({ params, children }: ItemDetailDataProviderProps) {
  const { listingId: id } = params;
  const isByItemId = isItemId(id);
  const [prefill] = useState(() => findPrefill(id));
  const [place] = useSearchLocation();
  const viewer = {
    isLoggedIn: useIsLoggedIn(),
    deviceLocation: place && { latitude: place.lat, longitude: place.lon },
  };
  const document = isByItemId ? GetItemDetailDataByItemIdDocument : GetItemDetailDataByListingIdDocument;
  const { data, previousData, error, loading, refetch } = useDocumentQuery(document as ItemDocument, {
    context: { afterPaint: true },
    variables: isByItemId ? { ...viewer, itemId: Number(id) } : { ...viewer, listingId: id },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });

  // A sign-in or another place asks anew about the same item: the page stays meanwhile.
  const loadedListing = (data ?? previousData)?.listing ?? undefined;
  const failure = loadedListing ? undefined : (error ?? (data && !loading ? noItem : undefined));
  return (
    <ItemDetailDataContext
      value={{
        listing: loadedListing ?? { ...prefill, [isByItemId ? 'id' : 'listingId']: id },
        loadedListing,
        previewSrc: prefill?.photos?.[0]?.detailSquare?.url ?? undefined,
        screenParams: params,
        loading: !loadedListing && !failure,
        error: failure,
        refetch,
      }}
    >
      {children}
    </ItemDetailDataContext>
  );
}

const noItem = new Error('The answer holds no item');

/** What the opener knew of the item, unless that was about another item than the one shown now. */
function findPrefill(id: string) {
  const prefill = itemDetailPrefillListingDataVar();
  return prefill && (sameId(prefill.listingId, id) || sameId(prefill.id, id)) ? prefill : undefined;
}
