export const COLUMNS = 3;

export const ListingGridTileLimit = { Collapsed: 9, Expanded: 18 } as const;

/** The tiles that fill whole rows. */
export function truncateTileArrayToWholeColumns<Tile>(tiles: readonly Tile[], expanded: boolean): Tile[] {
  const limit = expanded ? ListingGridTileLimit.Expanded : ListingGridTileLimit.Collapsed;
  const count = Math.min(tiles.length, limit);
  return tiles.slice(0, count - (count % COLUMNS));
}
