import type {
  ConfirmOrderInput,
  CreateOrderInput,
  UpdateOrderAddressInput,
  UpdateOrderPaymentMethodInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, notFound, refusal } from '../../errors';
import { findListing, notForSale } from '../chat/conversation';
import { checkReachable } from '../chat/rules';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { paymentMethods } from '../payments/paymentMethods';
import { payments } from '../payments/payments';
import { checkAddress } from './checkAddress';
import { checkAuthorisation } from './checkAuthorisation';
import { merchantOrders } from './merchantOrders';
import { NOT_CHARGED, PRICE_CHANGED } from './notCharged';
import type { MerchantOrder } from './order';
import { sales } from './sales';
import { tellOfOrder } from './tellOfOrder';

/**
 * Opens the checkout of a store. Whoever comes back finds what they have chosen, at today's price; or what they have
 * ordered already, as the answer to that can have got lost.
 */
export function prepareOrder({ listingId }: CreateOrderInput, context: RequestContext): MerchantOrder {
  const { world } = context;
  const buyer = context.requireUser();
  const listing = findListing(listingId, context);
  if (listing.sellerId === buyer.id) throw forbidden('This is your own item.');
  const all = merchantOrders(world);
  if (!isForSale(listing)) {
    const placed = all.placed(listing.listingId);
    if (placed?.buyerId === buyer.id) return placed;
    throw notForSale(NOT_CHARGED);
  }
  checkReachable(world.people.find(listing.sellerId), buyer.id, world);
  if (world.people.get(listing.sellerId).kind !== 'business') throw refusal(NO_STORE);

  const methods = paymentMethods(world);
  const terms = { price: listing.price, shipping: listing.shippingPrice ?? 0 };
  const known = all.draftOf(buyer.id, listing.listingId);
  const isAtTodaysPrice = known?.price === terms.price && known.shipping === terms.shipping;
  // Another price makes another draft: on another phone the buyer may be about to agree to the first one.
  const draft =
    known && isAtTodaysPrice
      ? known
      : all.create({
          ...known,
          ...terms,
          listingId: listing.listingId,
          buyerId: buyer.id,
          sellerId: listing.sellerId,
          state: 'DRAFT',
          created: world.clock.now(),
          hasTracking: true,
          claims: [],
        });
  const isKnown = methods.find(buyer.id, draft.paymentMethodId ?? '') !== undefined;
  return all.change(draft, {
    address: draft.address ?? all.lastAddressOf(buyer.id) ?? sales(world).lastAddressOf(buyer.id, 'buyer'),
    paymentMethodId: isKnown ? draft.paymentMethodId : methods.defaultOf(buyer.id)?.uuid,
  });
}

export const changeOrderAddress = ({ orderId, address }: UpdateOrderAddressInput, context: RequestContext) =>
  merchantOrders(context.world).change(findDraft(orderId, context), { address: checkAddress(address) });

export function changeOrderPaymentMethod(
  { orderId, paymentMethodId }: UpdateOrderPaymentMethodInput,
  context: RequestContext,
) {
  const draft = findDraft(orderId, context);
  if (!paymentMethods(context.world).find(draft.buyerId, paymentMethodId)) throw refusal(INCOMPLETE);
  return merchantOrders(context.world).change(draft, { paymentMethodId });
}

/** Orders are paid once, also if the request comes again because the answer got lost. */
export function confirmOrder({ orderId, nonce }: ConfirmOrderInput, context: RequestContext) {
  const { world } = context;
  const order = findOwnOrder(orderId, context);
  if (order.state !== 'DRAFT') return true;
  checkReachable(world.people.find(order.sellerId), order.buyerId, world);
  const listing = findListing(order.listingId, context);
  if (!isForSale(listing)) throw notForSale(NOT_CHARGED);
  const isOutdated = order.price !== listing.price || order.shipping !== (listing.shippingPrice ?? 0);
  if (isOutdated) throw refusal(PRICE_CHANGED);
  const method = paymentMethods(world).find(order.buyerId, order.paymentMethodId ?? '');
  if (!order.address || !method) throw refusal(INCOMPLETE);
  const all = merchantOrders(world);
  checkAuthorisation(method, nonce, order.buyerId, world);

  listings(world).change(listing, { state: 'SOLD', edited: listing.edited });
  const payment = payments(world).record({
    buyerId: order.buyerId,
    sellerId: order.sellerId,
    itemId: listing.id,
    price: order.price,
    shipping: order.shipping,
    isPending: true,
    orderId,
  });
  const purchased = world.clock.now();
  const change = {
    state: 'PURCHASED',
    purchased,
    nonce: nonce ?? undefined,
    paymentId: payment.uuid,
  } as const;
  tellOfOrder(all.change(order, change), 'ordered', world);
  return true;
}

export function findOwnOrder(orderId: string, { world, requireOneOf }: RequestContext): MerchantOrder {
  const order = merchantOrders(world).find(orderId);
  if (!order) throw notFound('We don’t know this order.');
  requireOneOf(order.buyerId);
  return order;
}

function findDraft(orderId: string, context: RequestContext) {
  const order = findOwnOrder(orderId, context);
  if (order.state !== 'DRAFT') throw refusal(CONFIRMED);
  return order;
}

const NO_STORE = {
  code: 'NO_STORE',
  title: 'This isn’t a store',
  message: 'Make the seller an offer instead.',
};

const INCOMPLETE = {
  code: 'ORDER_INCOMPLETE',
  title: 'Something is missing',
  message: 'Add a shipping address and a payment method first.',
};

const CONFIRMED = {
  code: 'ORDER_CONFIRMED',
  title: 'This has been ordered',
  message: 'The order can’t be changed any more. Write to the store if something is wrong.',
};
