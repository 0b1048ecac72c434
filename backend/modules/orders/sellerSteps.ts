import type { AcceptShippingOfferInput, ShippingTransactionAddressInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import { findListing } from '../chat/conversation';
import { checkReachable } from '../chat/rules';
import { isForSale } from '../listings/listing';
import { checkAddress } from './checkAddress';
import { isAgreed, isOpen, type Sale } from './sale';
import { sales } from './sales';
import { agree } from './settle';
import { tellOfSale } from './tellOfSale';

export function changeSellerAddress(
  { transactionId, ...address }: ShippingTransactionAddressInput,
  context: RequestContext,
) {
  const sale = findOffer(transactionId, context);
  return sales(context.world).change(sale, { sellerAddress: checkAddress(address) });
}

export function acceptOffer(
  { transactionId, sellerPhoneNumber }: AcceptShippingOfferInput,
  context: RequestContext,
) {
  const { world } = context;
  const sale = findOffer(transactionId, context);
  // Offers are accepted once, also if the request comes again because the answer got lost.
  if (isAgreed(sale)) return true;
  if (!isOpen(sale)) throw refusal(NOT_OPEN);
  // Nobody pays for an account that is closed, or to somebody whom they have blocked since.
  checkReachable(world.people.find(sale.buyerId), sale.sellerId, world);
  // The item may have been sold to somebody else in the meantime, or taken away.
  if (!isForSale(findListing(sale.listingId, context))) throw refusal(NOT_FOR_SALE);
  if (!/^\d{10}$/.test(sellerPhoneNumber)) throw invalidInput('A phone number has ten digits.');
  const sellerAddress = sale.sellerAddress ?? sales(world).lastAddressOf(sale.sellerId, 'seller');
  if (!sellerAddress) throw refusal(NO_RETURN_ADDRESS);
  agree(sales(world).change(sale, { sellerAddress }), world);
  return true;
}

export function declineOffer(transactionId: string, context: RequestContext) {
  const sale = findOffer(transactionId, context);
  if (sale.state === 'SELLER_REJECTED_OFFER') return true;
  if (!isOpen(sale)) throw refusal(NOT_OPEN);
  const declined = sales(context.world).change(sale, { state: 'SELLER_REJECTED_OFFER' });
  tellOfSale(declined, 'declined', context.world);
  return true;
}

/** Sellers don't see what a buyer hasn't sent yet. */
function findOffer(transactionId: string, { world, requireOneOf }: RequestContext): Sale {
  const sale = sales(world).find(transactionId);
  if (!sale?.state) throw notFound('This offer no longer exists.');
  requireOneOf(sale.sellerId);
  return sale;
}

const NOT_OPEN = {
  code: 'OFFER_NOT_OPEN',
  title: 'This offer is no longer open',
  message: 'The buyer may have canceled it, or you have answered it already.',
};

const NOT_FOR_SALE = {
  code: 'NOT_FOR_SALE',
  title: 'This item isn’t for sale',
  message: 'If you still have it, unarchive it first, then accept the offer.',
};

const NO_RETURN_ADDRESS = {
  code: 'RETURN_ADDRESS_MISSING',
  title: 'Where does it come from?',
  message: 'Add a return address first. It’s printed on the label.',
};
