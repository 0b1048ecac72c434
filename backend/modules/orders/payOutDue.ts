import type { World } from '../../world';
import { payments } from '../payments/payments';
import { isPaidOut } from './deadlines';
import type { Sale } from './sale';
import { sales } from './sales';
import { tellOfSale } from './tellOfSale';

/** Pays sellers for items that can't be given back any more. */
export function payOutDue(world: World) {
  const ledger = payments(world);
  const now = world.clock.now();
  for (const sale of sales(world).all()) {
    if (!sale.paymentId || !isPaidOut(sale, now) || !ledger.find(sale.paymentId)?.isPending) continue;
    ledger.settle(sale.paymentId);
    tellOfSale(sale, lastStepOf(sale), world);
  }
}

function lastStepOf({ closed, refund }: Sale) {
  if (closed) return 'liked';
  if (!refund) return 'kept';
  return refund.answer === 'accepted' ? 'returnUnsent' : 'unclaimed';
}
