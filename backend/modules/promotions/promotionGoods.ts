import type { Person } from '../../people/person';
import type { World } from '../../world';
import type { Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import type { Good } from '../purchases/good';
import { type Order, orders } from '../purchases/orders';
import { canPromote } from './offers';
import { placesOf, promotionOf } from './promotions';

/** Repeated purchases of the same days within this time mean a lost answer, or a second phone. */
const REPEATED_WITHIN = { minutes: 1 };

const findOwn = ({ listingId }: Order, buyer: Person, world: World): Listing | undefined => {
  const listing = listings(world).find(listingId ?? '');
  return listing?.sellerId === buyer.id ? listing : undefined;
};

/** Promotion of one listing for some days. More can follow. */
export const promotedDays: Good = {
  findObstacle: (order, buyer, world) => {
    const listing = findOwn(order, buyer, world);
    return listing && canPromote(listing, buyer) ? undefined : 'Only what you have for sale can be promoted.';
  },
  isHeld: ({ sku, listingId }, buyer, world) =>
    orders(world)
      .bookedBy(buyer.id)
      .some(
        (earlier) =>
          earlier.sku === sku &&
          earlier.listingId === listingId &&
          Math.max(earlier.booked ?? 0, earlier.told ?? 0) > world.clock.ago(REPEATED_WITHIN),
      ),
};

/** The promotion place of a subscription, which can be free until its seller chooses a listing. */
export const promotedPlace: Good = {
  findObstacle: (order, buyer, world) =>
    order.listingId || buyer.kind !== 'private' ? promotedDays.findObstacle(order, buyer, world) : undefined,
  isHeld: (order, buyer, world) => {
    const listing = findOwn(order, buyer, world);
    return listing
      ? promotionOf(listing, world).hasPlace
      : placesOf(buyer.id, world).some(({ listingId }) => !listingId);
  },
};
