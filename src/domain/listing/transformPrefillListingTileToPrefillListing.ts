import { formatMoney } from '@/config/format/money';
import { type Listing, type ModularFeedListing, ModularFeedListingFlags } from '@/graphql/generated/schema';

/** Listing data of a tile, as the item's page reads it. */
export function transformPrefillListingTileToPrefillListing(
  tile: Partial<ModularFeedListing> | null | undefined,
): Partial<Listing> | undefined {
  if (!tile) return undefined;
  const { listingId, title, price, formattedPrice, flags } = tile;
  const image = { url: tile.image?.url, width: tile.image?.width ?? 0, height: tile.image?.height ?? 0 };
  return {
    listingId,
    title,
    price,
    formattedPrice: formattedPrice ?? formatMoney(price),
    showCallForPrice: flags?.includes(ModularFeedListingFlags.CallForPrice) ?? false,
    photos: [{ detailFull: image, detailSquare: image, detail: image, squareSmall: image }],
  };
}
