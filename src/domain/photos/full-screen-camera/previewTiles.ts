export enum PreviewItemType {
  Image = 'Image',
  /** Active placeholder: where the next photo goes. */
  ActivePlaceholder = 'ActivePlaceholder',
  Placeholder = 'Placeholder',
}

interface Row {
  photos: number;
  /** The most photos; none or 0 for as many as anybody likes. */
  limit?: number;
  /** Tiles that there are at least. */
  displayCount: number;
  isNextHighlighted: boolean;
}

/** Empty tiles after the photos. Beyond the first tiles, one for another photo stays in sight. */
export function emptyTiles({ photos, limit, displayCount, isNextHighlighted }: Row) {
  const { ActivePlaceholder, Placeholder } = PreviewItemType;
  const next = { id: 'active', type: isNextHighlighted ? ActivePlaceholder : Placeholder };
  const tiles = photos < displayCount ? [next] : [];
  for (let index = photos + 1; index < displayCount; index += 1) {
    tiles.push({ id: `placeholder-${index}`, type: Placeholder });
  }
  const hasRoom = () => !limit || limit > photos + tiles.length;
  if (photos >= displayCount && hasRoom()) tiles.push(next);
  if (photos >= displayCount - 1 && hasRoom()) tiles.push({ id: 'placeholder', type: Placeholder });
  return tiles;
}

const GAP = 8;
const LARGEST_TILE = 64;
const IN_SIGHT = 5;

/** Tile sizes: five tiles in the middle of the window. */
export function measureTiles(windowWidth: number) {
  const side = Math.min(LARGEST_TILE, (windowWidth - 48) / IN_SIGHT);
  return { side, gap: GAP, inset: (windowWidth - IN_SIGHT * side - (IN_SIGHT - 1) * GAP) / 2 };
}
