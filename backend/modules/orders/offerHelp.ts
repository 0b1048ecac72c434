import type { World } from '../../world';
import { claimStateOf } from './claims';
import { merchantOrders } from './merchantOrders';
import { canClaim } from './returns';
import { sales } from './sales';
import { tellOfOrder } from './tellOfOrder';
import { tellOfSale } from './tellOfSale';

/** Tells buyers who have waited for an answer in vain that they can ask the marketplace now: they have only a few days. */
export function offerHelp(world: World) {
  const now = world.clock.now();
  for (const sale of sales(world).all()) {
    const { refund } = sale;
    if (!refund || refund.answer || refund.helpOffered || !canClaim(sale, world)) continue;
    tellOfSale(
      sales(world).change(sale, { refund: { ...refund, helpOffered: now } }),
      'returnUnanswered',
      world,
    );
  }
  for (const order of merchantOrders(world).all()) {
    const claim = order.claims.at(-1);
    if (!claim || claim.helpOffered || claimStateOf(order, world) !== 'CAN_SUBMIT_BPC') continue;
    const claims = [...order.claims.slice(0, -1), { ...claim, helpOffered: now }];
    tellOfOrder(merchantOrders(world).change(order, { claims }), 'refundUnsettled', world);
  }
}
