import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

interface FetchOptions<Listing> {
  /** One listing can stand in a feed twice. */
  listingIds: readonly string[];
  document: TypedDocumentNode<{ listing: Listing | null }, { listingId: string }>;
  /** How many listings each `loadNext` loads; all without it. */
  fetchIncrement?: number;
}

const REQUESTS_AT_A_TIME = 5;

/** Loads listings one by one. Those that fail or are gone are asked for again by the next `loadNext`. */
export function useFetchListingsFromIds<Listing>({
  listingIds,
  document,
  fetchIncrement,
}: FetchOptions<Listing>) {
  const client = useApolloClient();
  const [listings, setListings] = useState<Readonly<Record<string, Listing>>>({});

  async function load(listingId: string) {
    const { data } = await client.query({
      query: document,
      variables: { listingId },
      fetchPolicy: 'network-only',
    });
    const listing = data?.listing;
    if (listing) setListings((loaded) => ({ ...loaded, [listingId]: listing }));
  }

  const { run: loadNext, loading } = useSingleAction(async () => {
    const missing = listingIds.filter((id) => !(id in listings)).slice(0, fetchIncrement);
    const queue = new Set(missing).values();
    const work = async () => {
      for (const id of queue) await load(id).catch(() => undefined);
    };
    await Promise.all(Array.from({ length: REQUESTS_AT_A_TIME }, work));
  });

  return { listings, loadedCount: listingIds.filter((id) => id in listings).length, loading, loadNext };
}
