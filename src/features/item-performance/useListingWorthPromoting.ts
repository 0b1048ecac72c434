import { ItemState } from '@/domain/selling/item-performance/LDItemPerformanceStatePillRow';
import type { ItemPerformanceRecord } from '@/domain/selling/item-performance/parseItemPerformanceDataForGraph';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';

/** The listing, if a promotion could help it: it is for sale, has none, and can get one. */
export function useListingWorthPromoting(
  itemId: string,
  performance: ItemPerformanceRecord | null | undefined,
) {
  const canPromote = useHasScreen(LDNavigableRoute.SellFasterStack);
  const { listing, loading } = useGetMySellingListing(itemId);
  const isOffered =
    canPromote &&
    Boolean(listing?.itemActions?.promos?.length) &&
    performance?.performanceMetaData?.itemState === ItemState.Listed &&
    !performance.purchasedPromos?.activePromos;
  return { listingToPromote: isOffered ? listing : undefined, loading };
}
