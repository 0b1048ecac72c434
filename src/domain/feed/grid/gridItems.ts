import { ModularFeedTileType } from '@/graphql/generated/schema';
import { packGrid } from '@/kit/native/grid/packGrid';
import { transformModuleToGridItems } from './moduleGridItems';
import {
  type FeedGridItem,
  type GridOptions,
  type ResolvedGridOptions,
  transformTileToGridItem,
} from './tileGridItem';

export function transformLooseTilesToGridItems(options: ResolvedGridOptions): FeedGridItem[] {
  let sellerAdCount = 0;
  return options.tiles.flatMap((tile, index) => {
    if (options.largeSellerAdFrequency && tile.tileType === ModularFeedTileType.Ad_1P) sellerAdCount++;
    return transformTileToGridItem(tile, index, options, sellerAdCount) ?? [];
  });
}

/** The whole feed: its tiles in order, with the modules between their rows. */
export function transformFeedTilesToGridItems(options: ResolvedGridOptions): FeedGridItem[] {
  const { columns, modules = [], isEndOfFeedReached = false } = options;
  const loose = transformLooseTilesToGridItems(options);
  const placed = modules
    .map((module) => ({
      rank: module.rank ?? 0,
      position: wholeRows(module.feedIndex ?? (module.rowIndex ?? 0) * columns, columns),
      items: transformModuleToGridItems(module, options),
    }))
    .sort((a, b) => a.position - b.position || a.rank - b.rank);

  const result: FeedGridItem[] = [];
  let taken = 0;
  for (const { position, items } of placed) {
    if (position > loose.length && !isEndOfFeedReached) break;
    result.push(...loose.slice(taken, position));
    taken = Math.max(taken, position);
    for (const next of loose.slice(taken)) {
      if (!hasGap(result, columns)) break;
      result.push(next);
      taken++;
    }
    if (!isEndOfFeedReached && hasGap(result, columns)) break;
    result.push(...items);
  }
  return withoutRepeats([...result, ...loose.slice(taken)]);
}

const wholeRows = (count: number, columns: number) => Math.ceil(count / columns) * columns;

/** Row gaps: ads can be two cells high or fill a row, so small tiles after them go above a module too. */
function hasGap(items: readonly FeedGridItem[], columns: number) {
  const open = items.slice(items.findLastIndex(({ noBackfill }) => noBackfill) + 1);
  const cells = open.reduce((sum, { rowSpan, colSpan }) => sum + rowSpan * colSpan, 0);
  if (cells % columns !== 0) return true;
  const rows = packGrid(open, columns).reduce((sum, { rowCount }) => sum + rowCount, 0);
  return cells < rows * columns;
}

/** Repeated listings: the same one can stand in a module and, pages later, among the loose tiles. */
function withoutRepeats(items: readonly FeedGridItem[]) {
  const shown = new Set<string>();
  return items.filter(({ item: { tileType, tileId } }) => {
    const key = `${tileType}:${tileId}`;
    if (!tileId) return true;
    if (shown.has(key)) return false;
    shown.add(key);
    return true;
  });
}

export const convertFeedItemsToGridItems = ({ tiles = [], columns, ...options }: GridOptions) =>
  transformFeedTilesToGridItems({ ...options, tiles, columns: columns || 1 });
