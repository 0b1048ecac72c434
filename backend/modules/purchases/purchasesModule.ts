import { notFound, refusal } from '../../errors';
import { readJson } from '../../http/readJson';
import { json } from '../../http/respond';
import type { BackendModule, Route } from '../../module';
import type { World } from '../../world';
import { orders } from './orders';
import { findProduct, placeOrder } from './placeOrder';
import { approval, platformStore, type Sale } from './platformStore';
import { restorePurchases } from './restorePurchases';
import { settleOnceApproved, settleOrder } from './settleOrder';

const describeSale = (sale: Sale, world: World) => ({
  orderId: sale.orderId,
  proof: sale.proof,
  status: platformStore(world).isApproved(sale) ? 'paid' : 'pending',
});

/** What the store's package in the app would ask the store. */
const storeRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: '/platform-store/products/:sku',
    handle: (request, { sku }) => {
      const { title, price, offers } = findProduct((product) => product.sku === sku);
      const offer = offers?.[new URL(request.url).searchParams.get('offer') ?? ''];
      return json({ title, terms: offer ?? `$${price.toFixed(2)}` });
    },
  },
  {
    method: 'POST',
    path: '/platform-store/sell',
    handle: async (request, _params, { world }) => {
      const { device, orderId, sku } = await readJson(request);
      const sale = platformStore(world).sell(String(device), String(orderId), String(sku));
      settleOnceApproved(sale, world);
      return json(describeSale(sale, world));
    },
  },
  {
    method: 'POST',
    path: '/platform-store/unfinished',
    handle: async (request, _params, { world }) => {
      const { device } = await readJson(request);
      return json(
        platformStore(world)
          .unfinished(String(device))
          .map((sale) => describeSale(sale, world)),
      );
    },
  },
  {
    method: 'POST',
    path: '/platform-store/finish',
    handle: async (request, _params, { world }) => {
      const { device, proof } = await readJson(request);
      platformStore(world).finish(String(device), String(proof));
      return json({});
    },
  },
  {
    method: 'POST',
    path: '/platform-store/held',
    handle: async (request, _params, { world }) => {
      const { device } = await readJson(request);
      return json(
        platformStore(world)
          .held(String(device))
          .map(({ proof }) => proof),
      );
    },
  },
];

/** Orders, and the store that takes the money for them. */
export const purchasesModule: BackendModule = {
  name: 'purchases',
  settings: [approval],
  routes: storeRoutes,
  // Payments that wait for approval need new timers after a restart.
  seed: (world) => {
    for (const sale of platformStore(world).awaited()) settleOnceApproved(sale, world);
  },
  resolvers: {
    Mutation: {
      startPurchase: (_, { input }, context) => placeOrder(input, context),
      completePurchase: (_, { orderId, proof }, { world, requireUser }) => {
        const { id } = requireUser();
        const order = orders(world).find(orderId);
        // Phones keep the proof when somebody else signs in, and sell them nothing like it before it's handed in. The
        // order says who gets what was paid for.
        const isProven = order && proof && platformStore(world).hasSold(order, proof);
        if (!order || (order.buyerId !== id && !isProven)) throw notFound('There is no such order.');
        if (!proof) {
          order.awaited = world.clock.now();
          return settleOrder(order, world);
        }
        if (!isProven) {
          throw refusal({
            code: 'INVALID_PROOF',
            title: 'Purchase not confirmed',
            message: 'The store doesn’t know this payment.',
          });
        }
        order.told = world.clock.now();
        return settleOrder(order, world);
      },
      restorePurchases: (_, { proofs }, context) => restorePurchases(proofs, context),
    },
  },
};
