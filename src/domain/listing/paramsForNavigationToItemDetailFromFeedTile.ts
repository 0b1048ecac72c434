import { originTileTypeFromFeedTile } from '@/analytics/item-detail/originTileTypeFromFeedTile';
import {
  type FeedTile,
  getListingFromTile,
  getSellerAdFromTile,
  isModularFeedTileListing,
  isModularFeedTileSellerAd,
} from '@/domain/feed/tiles';
import { transformPrefillListingTileToPrefillListing } from './transformPrefillListingTileToPrefillListing';
import type { ItemDetailOpening } from './useItemDetailNavigation';

/** What the item's page is opened with from a feed; nothing for a tile without an item. */
export function paramsForNavigationToItemDetailFromFeedTile(
  tile: FeedTile,
  feedTilePosition: number,
  originScreenName: string,
  searchId?: string,
  searchSessionId?: string,
): ItemDetailOpening | undefined {
  const listing = getListingFromTile(tile);
  if (!listing?.listingId) return undefined;
  const sellerAd = getSellerAdFromTile(tile);
  const isPromoted = isModularFeedTileSellerAd(tile);
  const listingTileId = isModularFeedTileListing(tile) ? listing.listingId : undefined;
  return {
    listingId: listing.listingId,
    originScreenName,
    prefillListing: transformPrefillListingTileToPrefillListing(listing),
    tileType: tile.tileType,
    originTileType: originTileTypeFromFeedTile(tile),
    originTileId: isPromoted ? (sellerAd?.ldAdId ?? undefined) : listingTileId,
    moduleId: tile.moduleId || undefined,
    moduleType: tile.moduleType || undefined,
    moduleRank: tile.moduleRank,
    feedTilePosition,
    sourceEventId: searchId || undefined,
    searchId: searchId || undefined,
    searchSessionId,
    sellerAd,
    isPromoted,
  };
}
