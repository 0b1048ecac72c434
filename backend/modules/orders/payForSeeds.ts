import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { isPaidOut } from './deadlines';
import { merchantOrders } from './merchantOrders';
import { sales } from './sales';

/** Payments for seeded sales. After a restart they are there already. */
export function payForSeeds(world: World) {
  const ledger = payments(world);
  const now = world.clock.now();
  const sold = [
    ...sales(world)
      .all()
      .map((sale) => ({
        ...sale,
        date: sale.accepted,
        isPending: !isPaidOut(sale, now),
        isRefunded: false,
        orderId: undefined,
      })),
    ...merchantOrders(world)
      .all()
      .map((order) => ({
        ...order,
        date: order.purchased,
        isPending: !order.delivered && !order.canceled,
        isRefunded: Boolean(order.canceled),
        orderId: order.id,
      })),
  ];
  for (const { paymentId, listingId, buyerId, sellerId, price, shipping, ...stand } of sold) {
    if (!paymentId || ledger.find(paymentId)) continue;
    const { date, isPending, isRefunded, orderId } = stand;
    ledger.record({
      uuid: paymentId,
      buyerId,
      sellerId,
      itemId: listings(world).find(listingId)?.id ?? 0,
      price,
      shipping,
      date,
      isPending,
      isRefunded,
      orderId,
    });
  }
}
