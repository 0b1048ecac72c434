import type { World } from '../../world';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';

const MANY = 400;
const HOUR = 3_600_000;

/** A seller with more than anybody keeps in mind: their own goods again and again, each a listing of its own. */
export function growShop(world: World): string {
  const seller = world.people.named('seller');
  const town = listings(world);
  const seeds = town.of(seller.id).filter(isForSale);
  for (let count = seeds.length; count < MANY; count++) {
    const seed = seeds[count % seeds.length];
    if (!seed) break;
    town.create({ ...seed, title: `${seed.title}, no. ${count + 1}`, posted: seed.posted - count * HOUR });
  }
  return `${seller.name} sells ${town.of(seller.id).filter(isForSale).length} things.`;
}
