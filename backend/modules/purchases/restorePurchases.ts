import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { orders } from './orders';
import { platformStore } from './platformStore';
import { isSubscription, PREMIUM, PRODUCTS } from './products';
import { settleOrder } from './settleOrder';

/** Books what the phone holds for those who have ordered it, and says what the caller has. */
export function restorePurchases(
  proofs: readonly string[],
  { world, requireUser }: RequestContext,
): Answered<'RestoredPurchases'> {
  const caller = requireUser();
  const held = proofs.flatMap((proof) => {
    const order = orders(world).find(platformStore(world).find(proof)?.orderId ?? '');
    return order ? [order] : [];
  });
  for (const order of held) settleOrder(order, world);
  const skus = new Set<string>(
    orders(world)
      .bookedBy(caller.id)
      .map(({ sku }) => sku),
  );
  if (caller.premium) skus.add(PREMIUM);
  return {
    titles: PRODUCTS.filter(({ sku }) => isSubscription(sku) && skus.has(sku)).map(({ title }) => title),
    isForOtherAccount: held.some(({ buyerId }) => buyerId !== caller.id),
  };
}
