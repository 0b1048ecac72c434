import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { type FeedTile, getListingFromTile } from '@/domain/feed/tiles';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';

/** Opens an item of the person whose profile is shown. */
export function useHandleClickFeedItem(originScreenName: string) {
  const { navigateToItemDetail } = useItemDetailNavigation();
  return (tile: FeedTile) => {
    const listing = getListingFromTile(tile);
    if (!listing?.listingId) return;
    const { listingId } = listing;
    LDAccountAnalyticsController.trackUserClickedItemFromUserProfile(listingId);
    navigateToItemDetail({
      listingId,
      prefillListingTile: listing,
      tileType: tile.tileType,
      originScreenName,
    });
  };
}
