import { useState } from 'react';
import { useGBBTierConfigEnabled } from '@/config/experiments/features';
import { useGetItemUpsellListDataQuery } from '@/graphql/generated/item-detail';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

const PAGE_SIZE = 20;

/** What else the seller has. Nothing is asked for until somebody has read as far as that. */
export function useMoreItems(listing: ListingDetailFragment | undefined) {
  const [isWanted, setIsWanted] = useState(false);
  const { isGBBTierConfigEnabled } = useGBBTierConfigEnabled();
  const { listingId = '', ownerId, owner } = listing ?? {};
  const isAllowed = !isGBBTierConfigEnabled || owner?.profile?.profileFeatures?.canViewItemsFromThisSeller;
  const input = { listingId, ownerId: String(ownerId), pageSize: PAGE_SIZE };
  const { data, error, fetchMore, refetch } = useGetItemUpsellListDataQuery({
    variables: { input },
    skip: !isWanted || !isAllowed || !listingId || !ownerId,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const { looseTiles, pageCursor } = data?.itemDetailMoreItems ?? {};

  const { run: loadMore } = useSingleAction(async () => {
    if (!isWanted) setIsWanted(true);
    else if (error) await refetch();
    else if (pageCursor) await fetchMore({ variables: { input: { ...input, pageCursor } } });
  });

  return {
    title: looseTiles?.find((tile) => 'title' in tile)?.title,
    tiles: looseTiles?.filter((tile) => 'listing' in tile) ?? [],
    loadMore,
  };
}
