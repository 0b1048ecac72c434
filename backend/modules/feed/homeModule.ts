import type { RequestContext } from '../../context';
import { findCategory, liesIn } from '../categories/categoryTree';
import { listingTile } from '../listings/listingTile';
import type { Ranked } from './findListings';

const CATEGORY = '2';
const TILES = 7;
/** The row of the module: below the first four rows of a phone. */
const ROW = 4;

/** A category that home shows a part of, with a way to the rest. Its items don't come again below. */
export function homeModule(found: readonly Ranked[], searchId: string, context: RequestContext) {
  const inside = found.filter(({ listing }) => liesIn(listing.categoryId, CATEGORY)).slice(0, TILES);
  if (inside.length < TILES) return undefined;
  const surroundings = { moduleId: `category-${CATEGORY}`, moduleType: 'CATEGORY', moduleRank: 1 };
  return {
    shown: inside.map(({ listing }) => listing.id),
    module: {
      moduleId: surroundings.moduleId,
      moduleType: surroundings.moduleType,
      rank: surroundings.moduleRank,
      rowIndex: ROW,
      searchId,
      title: `${findCategory(CATEGORY)?.label} near you`,
      collection: 'category',
      formFactor: 'ONE_ROW' as const,
      grid: {
        actionPath: `itemfeed?cid=${CATEGORY}`,
        tiles: inside.map(({ listing }) => listingTile(listing, context, surroundings)),
      },
    },
  };
}
