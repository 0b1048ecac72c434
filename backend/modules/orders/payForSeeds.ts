import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { merchantOrders } from './merchantOrders';
import { sales } from './sales';

/** What was sold before the world began was also paid for. After a restart the payments are there already. */
export function payForSeeds(world: World) {
  const buyerId = world.people.named('buyer').id;
  const ledger = payments(world);
  const sent = [
    ...sales(world)
      .of(buyerId)
      .map(({ accepted, closed, refund, ...sale }) => ({
        ...sale,
        date: accepted,
        isSettled: Boolean(closed),
        isRefunded: refund?.answer === 'accepted',
        orderId: undefined,
      })),
    ...merchantOrders(world)
      .of(buyerId)
      .map(({ purchased, delivered, canceled, ...order }) => ({
        ...order,
        date: purchased,
        isSettled: Boolean(delivered),
        isRefunded: Boolean(canceled),
        orderId: order.id,
      })),
  ];
  for (const { paymentId, listingId, sellerId, price, shipping, date, orderId, ...state } of sent) {
    if (!paymentId || ledger.find(paymentId)) continue;
    const itemId = listings(world).find(listingId)?.id ?? 0;
    ledger.record({
      uuid: paymentId,
      buyerId,
      sellerId,
      itemId,
      price,
      shipping,
      date,
      isPending: !state.isSettled && !state.isRefunded,
      isRefunded: state.isRefunded,
      orderId,
      isShipped: true,
    });
  }
}
