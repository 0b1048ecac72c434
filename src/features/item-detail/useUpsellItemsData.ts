import { useState } from 'react';
import { useGBBTierConfigEnabled } from '@/config/experiments/features';
import { useGetItemUpsellListDataQuery } from '@/graphql/generated/item-detail';
import { useItemDetailData } from './ItemDetailDataContext';

const PAGE_SIZE = 50;

/** What else the seller of the open item has. Nothing is asked for until somebody has read as far as that. */
export function useUpsellItemsData() {
  const [isWanted, setIsWanted] = useState(false);
  const { isGBBTierConfigEnabled } = useGBBTierConfigEnabled();
  const { listingId = '', ownerId, owner } = useItemDetailData().loadedListing ?? {};
  const isAllowed = !isGBBTierConfigEnabled || owner?.profile?.profileFeatures?.canViewItemsFromThisSeller;
  const input = { listingId, ownerId: String(ownerId), pageSize: PAGE_SIZE };
  const { data, error, fetchMore, refetch } = useGetItemUpsellListDataQuery({
    variables: { input },
    skip: !isWanted || !isAllowed || !listingId || !ownerId,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const { looseTiles, pageCursor } = data?.itemDetailMoreItems ?? {};

  const fetchUpsellItems = async () => {
    if (!listingId) return;
    if (!isWanted) setIsWanted(true);
    else if (error) await refetch();
    else if (pageCursor) await fetchMore({ variables: { input: { ...input, pageCursor } } });
  };

  return { tiles: looseTiles, fetchUpsellItems };
}
