import type { World } from '../../world';
import { listings } from '../listings/listings';
import { payments } from '../payments/payments';
import { WINDOWS } from './deadlines';
import { merchantOrders } from './merchantOrders';
import { isAgreed } from './sale';
import { sales } from './sales';
import { tellOfOrder } from './tellOfOrder';
import { tellOfSale } from './tellOfSale';

/**
 * Pays buyers back for what was never sent. The item leaves the marketplace until its seller offers it again, as nobody
 * knows whether it's still there.
 */
export function cancelUnsent(world: World) {
  const { clock } = world;
  const isLate = ({ shipped, since = clock.now() }: { shipped?: number; since?: number }) =>
    shipped === undefined && since <= clock.ago({ days: WINDOWS.sending });

  for (const sale of sales(world).all()) {
    if (!isAgreed(sale) || !isLate({ ...sale, since: sale.accepted })) continue;
    payBack(sale, world);
    const canceled = sales(world).change(sale, { state: 'SELLER_CANCELED_SALE' });
    tellOfSale(canceled, 'unsent', world);
  }
  for (const order of merchantOrders(world).all()) {
    if (order.state !== 'PURCHASED' || !isLate({ ...order, since: order.purchased })) continue;
    payBack(order, world);
    const canceled = merchantOrders(world).change(order, { state: 'CANCELED', canceled: clock.now() });
    tellOfOrder(canceled, 'orderUnsent', world);
  }
}

function payBack({ listingId, paymentId = '' }: { listingId: string; paymentId?: string }, world: World) {
  payments(world).refund(paymentId);
  const listing = listings(world).find(listingId);
  if (!listing) return;
  const { edited } = listing;
  listings(world).change(listing, { state: 'UNLISTED', isPutAway: false, sold: undefined, edited });
}
