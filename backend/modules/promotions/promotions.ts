import type { World } from '../../world';
import type { Listing } from '../listings/listing';
import { type Order, orders } from '../purchases/orders';

export const VANTARO = 'subscription_vantaro';

const DAY = 86_400_000;

/** What is bought for one listing, and for how many days. */
const DAYS: Readonly<Partial<Record<string, number>>> = { seller_ad_1d: 1, seller_ad_3d: 3 };

const isPlace = ({ sku }: Order) => sku.startsWith(VANTARO);

/** A subscription promotes one listing at a time; its seller decides which. */
export const placesOf = (sellerId: number, world: World) => orders(world).bookedBy(sellerId).filter(isPlace);

/** Each promotion begins once the one before it has ended. */
const findEnd = (bought: readonly Order[]) =>
  bought.reduce((end, { sku, booked = 0 }) => Math.max(end, booked) + (DAYS[sku] ?? 0) * DAY, 0);

export function promotionOf({ sellerId, listingId }: Listing, world: World) {
  const bought = orders(world)
    .bookedBy(sellerId)
    .filter((order) => order.listingId === listingId);
  const single = bought.filter(({ sku }) => sku in DAYS);
  const end = findEnd(single);
  const isRunning = end > world.clock.now();
  const hasPlace = bought.some(isPlace);
  return {
    hasPlace,
    isPromoted: hasPlace || isRunning,
    hasExpired: single.length > 0 && !isRunning,
    end: isRunning ? end : undefined,
    kinds: [...(hasPlace ? [VANTARO] : []), ...(isRunning ? single.map(({ sku }) => sku) : [])],
  };
}

export function wasPromoted(listing: Listing, world: World): boolean {
  const { isPromoted, hasExpired } = promotionOf(listing, world);
  return isPromoted || hasExpired;
}

/** Whether a sold listing was promoted on the day of its sale. */
export function soldWithPromotion({ sellerId, listingId, sold }: Listing, world: World): boolean {
  const bought = orders(world)
    .bookedBy(sellerId)
    .filter((order) => order.listingId === listingId && sold && (order.booked ?? 0) < sold);
  return bought.some(isPlace) || findEnd(bought) >= (sold ?? Number.POSITIVE_INFINITY);
}
