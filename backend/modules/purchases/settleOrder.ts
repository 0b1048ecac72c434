import type { PurchaseState } from '@/graphql/generated/schema';
import type { World } from '../../world';
import { goods } from './goods';
import { type Order, orders } from './orders';
import { platformStore, type Sale } from './platformStore';

/** Payments that aren't approved within this time may be tried again, as nobody tells of a refusal. */
const APPROVED_WITHIN = { hours: 1 };

/**
 * Asks the store for payments, books the order with the first one and hands out what was bought: whoever is looking,
 * and however the app has fared. A second payment goes back, and so does one that came too late.
 */
export function settleOrder(order: Order, world: World): `${PurchaseState}` {
  const store = platformStore(world);
  const payments = store.paymentsFor(order);
  for (const { proof } of payments.filter((sale) => store.isApproved(sale) && sale.proof !== order.proof)) {
    if (!book(order, proof, world)) store.refund(proof);
  }
  if (order.booked) return 'PAID';
  if (order.isRefunded) return 'REFUNDED';
  const isAwaited = (order.awaited ?? 0) > world.clock.ago(APPROVED_WITHIN);
  return isAwaited || payments.some((sale) => !store.isApproved(sale)) ? 'PENDING' : 'OPEN';
}

function book(order: Order, proof: string, world: World): boolean {
  if (order.booked || order.isRefunded) return false;
  const buyer = world.people.get(order.buyerId);
  const good = goods[order.sku];
  // Whoever has only put their account aside can come back, and has it then.
  const isGone = buyer.state === 'deleted';
  if (isGone || good.isHeld(order, buyer, world) || good.findObstacle(order, buyer, world) !== undefined) {
    order.isRefunded = true;
    return false;
  }
  order.booked = world.clock.now();
  order.proof = proof;
  good.give?.(order, buyer, world);
  return true;
}

/** The store tells the marketplace of each payment, also when the phone that has paid is gone. */
export function settleOnceApproved({ orderId, approved }: Sale, world: World) {
  world.later(Math.max(0, approved - world.clock.now()), () => {
    const order = orders(world).find(orderId);
    if (order) settleOrder(order, world);
  });
}
