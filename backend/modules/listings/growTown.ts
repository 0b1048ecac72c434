import type { World } from '../../world';
import { isForSale } from './listing';
import { listings } from './listings';
import { createListingId } from './seedListings';

const BUSY = 600;

/** Enough for a scroll that takes a while: the same goods again, each a listing of its own. */
export function growTown(world: World): string {
  const town = listings(world);
  const seeds = town.all().filter(isForSale);
  let next = Math.max(...town.all().map(({ id }) => id)) + 1;
  for (let count = seeds.length; count < BUSY; count++, next++) {
    const seed = seeds[count % seeds.length];
    if (!seed) break;
    town.add({
      ...seed,
      id: next,
      listingId: createListingId(seed.title, next),
      posted: seed.posted - count * 1000,
    });
  }
  return `${town.all().filter(isForSale).length} listings are for sale.`;
}
