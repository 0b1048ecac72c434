type Tile = { tileType: string; listing?: { flags?: readonly string[] | null } | null };

const LISTING_TILE = 'LISTING';
const OWN_AD_TILE = 'AD_1P';
const SHIPPING_ICON = 'SHOW_SHIPPING_ICON';

/** What kind of tile led to an item; absent for tiles that lead elsewhere. */
export const originTileTypeFromFeedTile = ({ tileType, listing }: Tile) => {
  if (tileType === LISTING_TILE) return listing?.flags?.includes(SHIPPING_ICON) ? 'Shipping' : 'Local';
  return tileType === OWN_AD_TILE ? 'First_Party' : undefined;
};
