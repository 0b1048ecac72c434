import { notFound, refusal } from '../../errors';
import { readJson } from '../../http/readJson';
import { json } from '../../http/respond';
import type { BackendModule, Route } from '../../module';
import type { World } from '../../world';
import { findOwnListing } from '../listings/findOwnListing';
import { goods } from './goods';
import { orders } from './orders';
import { approval, platformStore, type Sale } from './platformStore';
import { PRODUCTS } from './products';
import { settleOnceApproved, settleOrder } from './settleOrder';

function findProduct(isWanted: (product: (typeof PRODUCTS)[number]) => boolean) {
  const product = PRODUCTS.find(isWanted);
  if (!product) throw notFound('This isn’t for sale.');
  return product;
}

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
];

/** Orders, and the store that takes the money for them. */
export const purchasesModule: BackendModule = {
  name: 'purchases',
  settings: [approval],
  routes: storeRoutes,
  // A restart has ended the timers.
  seed: (world) => {
    for (const sale of platformStore(world).awaited()) settleOnceApproved(sale, world);
  },
  resolvers: {
    Mutation: {
      startPurchase: (_, { input }, context) => {
        const { world } = context;
        const buyer = context.requireUser();
        const { sku } = findProduct((one) =>
          input.sku
            ? one.sku === input.sku
            : one.promoType === input.promoType &&
              (one.subscriptionTerm ?? input.subscriptionTerm) === input.subscriptionTerm,
        );
        const listingId = input.listingId && findOwnListing(input.listingId, context).listingId;
        const good = goods[sku];
        const postId = input.postId && (good.findPostId?.(input.postId, buyer, world) ?? input.postId);
        const order = orders(world).open(buyer.id, sku, { ...input, listingId, postId });
        const answer = { orderId: order.id, sku, offerId: good.findOffer?.(buyer) };
        const state = settleOrder(order, world);
        if (state !== 'OPEN') return { ...answer, state };
        if (good.isHeld(order, buyer, world)) return { ...answer, state: 'PAID' };
        const obstacle = good.findObstacle(order, buyer, world);
        if (!obstacle) return { ...answer, state };
        throw refusal({ code: 'NOT_FOR_SALE', title: 'You can’t buy this', message: obstacle });
      },
      completePurchase: (_, { orderId, proof }, { world, requireUser }) => {
        const buyer = requireUser();
        const order = orders(world).find(orderId);
        if (order?.buyerId !== buyer.id) throw notFound('There is no such order.');
        if (!platformStore(world).hasSold(orderId, proof)) {
          throw refusal({
            code: 'INVALID_PROOF',
            title: 'Purchase not confirmed',
            message: 'The store doesn’t know this payment.',
          });
        }
        order.told = world.clock.now();
        return settleOrder(order, world);
      },
    },
  },
};
