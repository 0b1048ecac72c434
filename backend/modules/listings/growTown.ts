import type { World } from '../../world';
import { isForSale } from './listing';
import { listings } from './listings';

const BUSY = 600;

/** Fills the town for long scrolls: the same goods again, each a listing of its own. */
export function growTown(world: World): string {
  const town = listings(world);
  const seeds = town.all().filter(isForSale);
  for (let count = seeds.length; count < BUSY; count++) {
    const seed = seeds[count % seeds.length];
    if (!seed) break;
    town.create({ ...seed, posted: seed.posted - count * 1000 });
  }
  return `${town.all().filter(isForSale).length} listings are for sale.`;
}
