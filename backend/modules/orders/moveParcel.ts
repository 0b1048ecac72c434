import type { World } from '../../world';
import { payments } from '../payments/payments';
import { claimStateOf } from './claims';
import { isPaidOut } from './deadlines';
import { merchantOrders } from './merchantOrders';
import type { MerchantOrder } from './order';
import { isAgreed, type Sale } from './sale';
import { titleOf } from './saleNotice';
import { sales } from './sales';
import { tellOfOrder } from './tellOfOrder';
import { tellOfSale } from './tellOfSale';

interface Move {
  /** When the parcel was last heard of. */
  since: number;
  run: () => string;
}

/**
 * What the post would do in a few days: the parcel that was last heard of gets one stop further. Claims against a store are
 * decided.
 */
export function moveParcel(world: World): string {
  const moves = [
    ...sales(world)
      .all()
      .map((sale) => moveSale(sale, world)),
    ...merchantOrders(world)
      .all()
      .map((order) => moveOrder(order, world)),
  ].filter((move) => move !== undefined);
  const [latest] = moves.sort((a, b) => b.since - a.since);
  return latest?.run() ?? 'Nothing is on its way. Buy something first.';
}

function moveSale(sale: Sale, world: World): Move | undefined {
  const { accepted = 0, shipped, delivered, refund } = sale;
  const change = (next: Partial<Sale>) => sales(world).change(sale, next);
  const title = titleOf(sale, world);
  const now = world.clock.now();
  if (!isAgreed(sale)) return undefined;
  if (!shipped) {
    const run = () => {
      tellOfSale(change({ shipped: now }), 'shipped', world);
      return `${title} is on its way to its buyer.`;
    };
    return { since: accepted, run };
  }
  if (!delivered) {
    const run = () => {
      tellOfSale(change({ delivered: now }), 'delivered', world);
      return `${title} has arrived. The buyer has a notification about it.`;
    };
    return { since: shipped, run };
  }
  if (refund?.answer !== 'accepted' || refund.paidBack || isPaidOut(sale, now)) return undefined;
  if (!refund.sentBack) {
    const run = () => {
      tellOfSale(change({ refund: { ...refund, sentBack: now } }), 'returnSent', world);
      return `${title} is on its way back to its seller.`;
    };
    return { since: refund.answered ?? 0, run };
  }
  const run = () => {
    payments(world).refund(sale.paymentId ?? '');
    tellOfSale(change({ refund: { ...refund, paidBack: now } }), 'paidBack', world);
    return `${title} is back, and the buyer has the money back.`;
  };
  return { since: refund.sentBack, run };
}

function moveOrder(order: MerchantOrder, world: World): Move | undefined {
  const { state, purchased = 0, shipped = 0, claims } = order;
  const claim = claims.at(-1);
  if (claim && claimStateOf(order, world) === 'BPC_IN_PROGRESS') {
    const run = () => {
      const denied = { ...claim, denied: world.clock.now() };
      const moved = merchantOrders(world).change(order, { claims: [...claims.slice(0, -1), denied] });
      tellOfOrder(moved, 'claimDenied', world);
      return `The buyer’s claim for ${titleOf(order, world)} has been turned down.`;
    };
    return { since: claim.submitted, run };
  }
  if (state !== 'PURCHASED' && state !== 'SHIPPED') return undefined;
  const isShipped = state === 'SHIPPED';
  const run = () => {
    const now = world.clock.now();
    const moved = merchantOrders(world).change(
      order,
      isShipped ? { state: 'DELIVERED', delivered: now } : { state: 'SHIPPED', shipped: now },
    );
    if (isShipped) payments(world).settle(order.paymentId ?? '');
    tellOfOrder(moved, isShipped ? 'orderDelivered' : 'orderShipped', world);
    return `${titleOf(order, world)} ${isShipped ? 'has arrived' : 'is on its way to its buyer'}.`;
  };
  return { since: isShipped ? shipped : purchased, run };
}
