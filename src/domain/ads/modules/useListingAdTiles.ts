import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  GetAdPlacementsDocument,
  GetAdsByQuantityDocument,
  type GetAdsByQuantityQuery,
} from '@/graphql/generated/listing-ad-tiles';
import { AdModuleComponentId } from '@/graphql/generated/schema';
import { type AdPlacement, getAdSearchGroups } from './getAdSearchGroups';

interface Page {
  listingId: string;
  categoryId?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

interface ListingAdTiles {
  /** Those for neighbors' ads as well, which are fetched elsewhere. */
  adPlacements?: readonly AdPlacement[];
  adTiles?: NonNullable<GetAdsByQuantityQuery['adsByQuantity']>['adTiles'];
  experimentId?: string | null;
  error?: unknown;
}

const componentId = AdModuleComponentId.ItemDetail;
const LOCAL = 'LOCAL_DISPLAY';

async function loadAdTiles(client: ApolloClient, page: Page): Promise<ListingAdTiles> {
  const { listingId, ...place } = page;
  const fetchPolicy = 'no-cache';
  const places = await client
    .query({
      query: GetAdPlacementsDocument,
      variables: { input: { ...place, componentId } },
      fetchPolicy,
    })
    .catch(() => undefined);
  const { adPlacements, experimentId } = places?.data?.adPlacements ?? {};
  if (!adPlacements) throw new Error('No adPlacements!');
  const adSearchGroups = getAdSearchGroups(adPlacements.filter(({ adType }) => adType !== LOCAL));
  const ads = await client
    .query({
      query: GetAdsByQuantityDocument,
      variables: { input: { ...place, componentId, listingId, experimentId, adSearchGroups } },
      fetchPolicy,
    })
    .catch(() => undefined);
  const found = ads?.data?.adsByQuantity;
  if (!found) throw new Error('No adsByQuantity!');
  return { adPlacements, adTiles: found.adTiles, experimentId };
}

interface PlacedListing {
  listingId?: string | null;
  listingCategory?: { categoryV2?: { id?: string | null } | null } | null;
}

/** The ads of an item's page and their places; nothing until they are known. Moving about asks for no others. */
export function useListingAdTiles(
  listing: PlacedListing | null | undefined,
  location?: Pick<Page, 'latitude' | 'longitude'>,
): ListingAdTiles {
  const client = useApolloClient();
  const listingId = listing?.listingId;
  const categoryId = listing?.listingCategory?.categoryV2?.id;
  const page = `${listingId} ${categoryId}`;
  const [loaded, setLoaded] = useState<ListingAdTiles & { page?: string }>({});
  const load = useEffectEvent((id: string) =>
    loadAdTiles(client, {
      listingId: id,
      categoryId,
      latitude: location?.latitude,
      longitude: location?.longitude,
    }),
  );
  useEffect(() => {
    if (!listingId) return undefined;
    let isCurrent = true;
    load(listingId)
      .catch((error: unknown): ListingAdTiles => ({ error }))
      .then((tiles) => isCurrent && setLoaded({ ...tiles, page }));
    return () => {
      isCurrent = false;
    };
  }, [listingId, page]);
  if (loaded.page !== page) return {};
  const { page: _, ...tiles } = loaded;
  return tiles;
}
