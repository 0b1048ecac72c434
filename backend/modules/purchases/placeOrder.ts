import type { StartPurchaseInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { notFound, refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { findOwnListing } from '../listings/findOwnListing';
import { goods } from './goods';
import { orders } from './orders';
import { PRODUCTS, type Product } from './products';
import { settleOrder } from './settleOrder';

export function findProduct(isWanted: (product: Product) => boolean): Product {
  const product = PRODUCTS.find(isWanted);
  if (!product) throw notFound('This isn’t for sale.');
  return product;
}

const meets = (product: Product, { sku, promoType, subscriptionTerm }: StartPurchaseInput) =>
  sku
    ? product.sku === sku
    : product.promoType === promoType && (product.subscriptionTerm ?? subscriptionTerm) === subscriptionTerm;

/** Says how somebody's order stands, and opens it if there is none and it's worth its price. */
export function placeOrder(input: StartPurchaseInput, context: RequestContext): Answered<'PurchaseOrder'> {
  const { world } = context;
  const buyer = context.requireUser();
  const { sku } = findProduct((product) => meets(product, input));
  const good = goods[sku];
  const listingId = input.listingId && findOwnListing(input.listingId, context).listingId;
  const postId = input.postId && (good.findPostId?.(input.postId, buyer, world) ?? input.postId);
  const order = orders(world).open(buyer.id, sku, { ...input, listingId, postId });
  const answer = { orderId: order.id, sku, offerId: good.findOffer?.(buyer) };
  const state = settleOrder(order, world);
  if (state !== 'OPEN') return { ...answer, state };
  if (good.isHeld(order, buyer, world)) return { ...answer, state: 'PAID' };
  const obstacle = good.findObstacle(order, buyer, world);
  if (!obstacle) return { ...answer, state };
  throw refusal({ code: 'NOT_FOR_SALE', title: 'You can’t buy this', message: obstacle });
}
