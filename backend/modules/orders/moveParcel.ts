import type { World } from '../../world';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { isPaidOut } from './deadlines';
import { merchantOrders } from './merchantOrders';
import type { MerchantOrder } from './order';
import { isAgreed, type Sale } from './sale';
import { sales } from './sales';
import { tellOfReturn } from './tellOfReturn';
import { postNotice, tellOfSale } from './tellOfSale';

interface Move {
  /** When the parcel was last heard of. */
  since: number;
  run: () => string;
}

/** What the post would do in a few days: the parcel that was last heard of gets one stop further. */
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

const titleOf = ({ listingId }: { listingId: string }, world: World) =>
  `“${listings(world).find(listingId)?.title}”`;

function moveSale(sale: Sale, world: World): Move | undefined {
  const { accepted = 0, shipped, delivered, refund } = sale;
  const change = (next: Partial<Sale>) => sales(world).change(sale, next);
  const title = titleOf(sale, world);
  const now = world.clock.now();
  if (!isAgreed(sale)) return undefined;
  if (!shipped) {
    const run = () => {
      tellOfSale(change({ shipped: now }), 'shipped', sale.sellerId, world);
      return `${title} is on its way to its buyer.`;
    };
    return { since: accepted, run };
  }
  if (!delivered) {
    const run = () => {
      const arrived = change({ delivered: now });
      postNotice(arrived, 'delivered', sale.sellerId, world);
      tellOfReturn(arrived, 'arrived', world);
      return `${title} has arrived. The buyer has a notification about it.`;
    };
    return { since: shipped, run };
  }
  if (refund?.answer !== 'accepted' || refund.paidBack || isPaidOut(sale, now)) return undefined;
  if (!refund.sentBack) {
    const run = () => {
      tellOfReturn(change({ refund: { ...refund, sentBack: now } }), 'sentBack', world);
      return `${title} is on its way back to its seller.`;
    };
    return { since: refund.answered ?? 0, run };
  }
  const run = () => {
    payments(world).refund(sale.paymentId ?? '');
    tellOfReturn(change({ refund: { ...refund, paidBack: now } }), 'paidBack', world);
    return `${title} is back, and the buyer has the money back.`;
  };
  return { since: refund.sentBack, run };
}

function moveOrder(order: MerchantOrder, world: World): Move | undefined {
  const { state, purchased = 0, shipped = 0 } = order;
  if (state !== 'PURCHASED' && state !== 'SHIPPED') return undefined;
  const isShipped = state === 'SHIPPED';
  const run = () => {
    const now = world.clock.now();
    merchantOrders(world).change(
      order,
      isShipped ? { state: 'DELIVERED', delivered: now } : { state: 'SHIPPED', shipped: now },
    );
    if (isShipped) payments(world).settle(order.paymentId ?? '');
    const text = `${titleOf(order, world)} ${isShipped ? 'has arrived' : 'is on its way to you'}.`;
    notifications(world).tell({
      ownerId: order.buyerId,
      type: 'order',
      text,
      picture: listings(world).find(order.listingId)?.pictures[0],
      listingId: order.listingId,
      actionPath: `orders/${order.id}/receipt`,
    });
    return text;
  };
  return { since: isShipped ? shipped : purchased, run };
}
