import type {
  MakeShippingOfferInput,
  ShippingTransactionAddressInput,
  ShippingTransactionInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, notFound, refusal } from '../../errors';
import { findListing, notForSale } from '../chat/conversation';
import { checkPace, checkReachable } from '../chat/rules';
import { isForSale, type Listing } from '../listings/listing';
import { shipsToViewer, viewedFrom } from '../listings/viewedListing';
import { findZipcode } from '../location/geocoder';
import { paymentMethods } from '../payments/paymentMethods';
import { shippingTerms } from '../posting/shippingTerms';
import { checkAddress } from './checkAddress';
import { checkAuthorisation } from './checkAuthorisation';
import { NOT_CHARGED, PRICE_CHANGED } from './notCharged';
import { isOpen, type Sale } from './sale';
import { sales } from './sales';
import { agree } from './settle';
import { closeNotices, tellOfSale } from './tellOfSale';

/**
 * Opens the checkout. Whoever comes back finds what they have chosen, at the price that they name now; or what they have
 * bought or offered already, as the answer to that can have got lost.
 */
export function prepareSale(input: ShippingTransactionInput, context: RequestContext): Sale {
  const { world } = context;
  const buyer = context.requireUser();
  const listing = findListing(input.listingId ?? String(input.itemId ?? ''), context);
  const { listingId, sellerId } = listing;
  if (sellerId === buyer.id) throw forbidden('This is your own item.');
  const all = sales(world);
  if (!isForSale(listing)) {
    const bought = all.boughtBy(buyer.id, listingId);
    if (bought) return bought;
    throw notForSale(NOT_CHARGED);
  }
  checkReachable(world.people.find(sellerId), buyer.id, world);
  // An empty price is a mistaken offer: taken for none, it would buy the item.
  const isAtItsPrice = input.offerPrice == null;
  checkTerms({ isAtItsPrice }, listing, context);
  const price = isAtItsPrice ? listing.price : checkPrice(Number(input.offerPrice), listing, context);
  const open = all.openOfferOf(buyer.id, listingId);
  if (open && !isAtItsPrice && open.price === price) return open;

  const terms = { price, isAtItsPrice, shipping: listing.shippingPrice ?? 0 };
  const drafts = all.draftsOf(buyer.id, listingId);
  // Other terms make another draft: on another phone the buyer may be about to agree to the first ones.
  const draft =
    drafts.find((known) => hasTerms(known, terms)) ??
    all.create({ ...drafts.at(-1), ...terms, listingId, sellerId, buyerId: buyer.id });
  const methods = paymentMethods(world);
  const isKnown = methods.find(buyer.id, draft.paymentMethodId ?? '') !== undefined;
  return all.change(draft, {
    buyerAddress: draft.buyerAddress ?? all.lastAddressOf(buyer.id, 'buyer'),
    paymentMethodId: isKnown ? draft.paymentMethodId : methods.defaultOf(buyer.id)?.uuid,
  });
}

type Terms = Pick<Sale, 'price' | 'isAtItsPrice' | 'shipping'>;

const hasTerms = (sale: Sale, { price, isAtItsPrice, shipping }: Terms) =>
  sale.price === price && sale.isAtItsPrice === isAtItsPrice && sale.shipping === shipping;

export function changeBuyerAddress(
  { transactionId, ...address }: ShippingTransactionAddressInput,
  context: RequestContext,
) {
  const draft = findDraft(transactionId, context);
  return sales(context.world).change(draft, { buyerAddress: checkAddress(address) });
}

export function changePrice(transactionId: string, price: number, context: RequestContext) {
  const draft = findDraft(transactionId, context);
  checkPrice(price, findListing(draft.listingId, context), context);
  return sales(context.world).change(draft, { price, isAtItsPrice: false });
}

export function changePaymentMethod(transactionId: string, uuid: string, context: RequestContext) {
  const draft = findDraft(transactionId, context);
  if (!paymentMethods(context.world).find(draft.buyerId, uuid)) throw refusal(NO_PAYMENT_METHOD);
  return sales(context.world).change(draft, { paymentMethodId: uuid });
}

/** Offers are sent and paid once, also if the request comes again because the answer got lost. */
export function sendOffer({ transactionId, nonce }: MakeShippingOfferInput, context: RequestContext): Sale {
  const { world } = context;
  const all = sales(world);
  const sale = findOwn(transactionId, context);
  if (sale.state) return sale;
  checkReachable(world.people.find(sale.sellerId), sale.buyerId, world);
  const listing = findListing(sale.listingId, context);
  if (!isForSale(listing)) throw notForSale(NOT_CHARGED);
  checkTerms(sale, listing, context);
  const isOutdated =
    sale.shipping !== listing.shippingPrice || (sale.isAtItsPrice && sale.price !== listing.price);
  if (isOutdated) throw refusal(PRICE_CHANGED);
  if (!sale.buyerAddress) throw refusal(NO_ADDRESS);
  const method = paymentMethods(world).find(sale.buyerId, sale.paymentMethodId ?? '');
  if (!method) throw refusal(NO_PAYMENT_METHOD);
  checkAuthorisation(method, nonce, sale.buyerId, world);
  checkPace(sale.buyerId, world);

  const earlier = all.openOfferOf(sale.buyerId, sale.listingId);
  if (earlier) all.change(earlier, { state: 'BUYER_CANCELED_OFFER' });
  closeNotices(sale, world);
  const offer = all.change(sale, { state: 'BUYER_MADE_OFFER', nonce: nonce ?? undefined });
  if (offer.isAtItsPrice) return agree(offer, world);
  tellOfSale(offer, 'offered', world);
  return offer;
}

export function cancelOffer(transactionId: string, context: RequestContext): Sale {
  const sale = findOwn(transactionId, context);
  if (sale.state === 'BUYER_CANCELED_OFFER') return sale;
  if (!isOpen(sale)) throw refusal(ANSWERED);
  const canceled = sales(context.world).change(sale, { state: 'BUYER_CANCELED_OFFER' });
  tellOfSale(canceled, 'canceled', context.world);
  return canceled;
}

/** The latest offer of a buyer, for both sides. The seller names the buyer; buyers only ever see their own. */
export function findSale(input: ShippingTransactionInput, context: RequestContext): Sale {
  const sale = findLatestSale(input, context);
  if (!sale) throw notFound('This offer no longer exists.');
  return sale;
}

/** The same for whoever only asks whether there is one. */
export function findLatestSale(input: ShippingTransactionInput, context: RequestContext): Sale | undefined {
  const caller = context.requireUser();
  const { listingId, sellerId } = findListing(input.listingId ?? String(input.itemId ?? ''), context);
  return sales(context.world).latestOf(caller.id === sellerId ? input.buyerId : caller.id, listingId);
}

function findOwn(transactionId: string, { world, requireOneOf }: RequestContext): Sale {
  const sale = sales(world).find(transactionId);
  if (!sale) throw notFound('This offer no longer exists.');
  requireOneOf(sale.buyerId);
  return sale;
}

function findDraft(transactionId: string, context: RequestContext): Sale {
  const sale = findOwn(transactionId, context);
  if (sale.state) throw refusal(SENT);
  return sale;
}

/** How an item can be had: sent at all, and at once only where its seller agrees to that beforehand. Stores take orders. */
function checkTerms({ isAtItsPrice }: Pick<Sale, 'isAtItsPrice'>, listing: Listing, context: RequestContext) {
  const { people } = context.world;
  if (people.get(listing.sellerId).kind === 'business') throw refusal(STORE);
  const { zipcode } = context.requireUser();
  if (!shipsToViewer(viewedFrom(listing, findZipcode(zipcode)))) throw refusal(NOT_SHIPPED);
  if (isAtItsPrice && !listing.parcel?.buyItNow) throw refusal(NOT_SOLD_AT_ONCE);
}

/** Offers must lie within the limits, unless they are the price that the seller asks. */
function checkPrice(price: number, listing: Listing, { origin }: RequestContext) {
  const { shippingSellerMinItemPrice, shippingSellerMaxItemPrice } = shippingTerms(origin);
  const isFair = price >= Number(shippingSellerMinItemPrice) && price <= Number(shippingSellerMaxItemPrice);
  if (!isFair && price !== listing.price) {
    throw refusal({
      code: 'OFFER_PRICE',
      title: 'Check your offer',
      message: `Offers for shipped items lie between $${shippingSellerMinItemPrice} and $${shippingSellerMaxItemPrice}.`,
    });
  }
  return price;
}

const NOT_SHIPPED = {
  code: 'NOT_SHIPPED',
  title: 'This can’t be shipped to you',
  message: 'Ask the seller whether you can pick it up.',
};

const STORE = {
  code: 'STORE',
  title: 'This is a store',
  message: 'Open the item and order it there.',
};

const NOT_SOLD_AT_ONCE = {
  code: 'NOT_SOLD_AT_ONCE',
  title: 'Ask the seller first',
  message:
    'This can no longer be bought at once. You haven’t been charged. Make the seller an offer instead.',
};

const NO_ADDRESS = {
  code: 'ADDRESS_MISSING',
  title: 'Where should it go?',
  message: 'Add a shipping address first.',
};

const NO_PAYMENT_METHOD = {
  code: 'PAYMENT_METHOD_MISSING',
  title: 'How would you like to pay?',
  message: 'Choose a payment method first.',
};

const SENT = {
  code: 'OFFER_SENT',
  title: 'This offer has been sent',
  message: 'It can’t be changed any more. You can cancel it and make another one.',
};

const ANSWERED = {
  code: 'OFFER_ANSWERED',
  title: 'The seller has answered',
  message: 'This offer can’t be canceled any more.',
};
