import { notFound, refusal } from '../../errors';
import { readJson } from '../../http/readJson';
import { json } from '../../http/respond';
import type { BackendModule, Route } from '../../module';
import { findOwnListing } from '../listings/findOwnListing';
import { orders } from './orders';
import { approval, platformStore } from './platformStore';
import { PREMIUM, PRODUCTS } from './products';

function findProduct(isWanted: (product: (typeof PRODUCTS)[number]) => boolean) {
  const product = PRODUCTS.find(isWanted);
  if (!product) throw notFound('This isn’t for sale.');
  return product;
}

/** What the store's package in the app would ask the store. */
const storeRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: '/platform-store/products/:sku',
    handle: (_request, { sku }) => json(findProduct((product) => product.sku === sku)),
  },
  {
    method: 'POST',
    path: '/platform-store/sell',
    handle: async (request, _params, { world }) => {
      const { device, orderId, sku } = await readJson(request);
      const sale = platformStore(world).sell(String(device), String(orderId), String(sku));
      return json(sale.isApproved ? { status: 'paid', proof: sale.proof } : { status: 'pending' });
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
          .map(({ orderId, proof }) => ({ orderId, proof })),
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
  resolvers: {
    Mutation: {
      startPurchase: (_, { input }, context) => {
        const buyer = context.requireUser();
        const { sku, promoType, subscriptionTerm } = input;
        const product = findProduct((one) =>
          sku
            ? one.sku === sku
            : one.promoType === promoType && (one.subscriptionTerm ?? subscriptionTerm) === subscriptionTerm,
        );
        const listingId = input.listingId && findOwnListing(input.listingId, context).listingId;
        const order = orders(context.world).open(buyer.id, product, { ...input, listingId });
        return { orderId: order.id, sku: product.sku };
      },
      completePurchase: (_, { orderId, proof }, { world, requireUser }) => {
        const buyer = requireUser();
        const order = orders(world).find(orderId, buyer.id);
        if (!order) throw notFound('There is no such order.');
        if (order.booked) return true;
        if (!platformStore(world).hasPaid(order, proof)) {
          throw refusal({
            code: 'INVALID_PROOF',
            title: 'Purchase not confirmed',
            message: 'The store doesn’t know this payment.',
          });
        }
        order.booked = world.clock.now();
        if (order.sku === PREMIUM) buyer.premium = 'member';
        return true;
      },
    },
  },
};
