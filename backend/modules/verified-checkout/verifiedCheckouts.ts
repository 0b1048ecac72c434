import { randomUUID } from 'node:crypto';
import type { StartAutosVerifiedCheckoutInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden } from '../../errors';
import { worldState } from '../../world';
import { findListing, notForSale } from '../chat/conversation';
import { discussions } from '../chat/discussions';
import { checkMayWrite } from '../chat/rules';
import { isForSale } from '../listings/listing';

export const STEPS = {
  buyer: ['Show who you are', 'Pay or choose a financing', 'Sign the papers'],
  seller: ['Show who you are', 'Photograph the title', 'Name your bank account', 'Hand over the keys'],
} as const;

export interface Side {
  role: keyof typeof STEPS;
  /** The partner knows no sessions of the marketplace: whoever holds the key is this side. */
  key: string;
  stepsDone: number;
}

interface Checkout {
  buyer: Side;
  seller: Side;
}

/** Checkouts by discussion. */
const checkouts = worldState(() => new Map<string, Checkout>(), 'verifiedCheckouts');

const begin = (role: Side['role']): Side => ({ role, key: randomUUID(), stepsDone: 0 });

/** Starts a checkout for both sides. Started again, it is the same one. */
export function startCheckout(
  { listingId, buyerId, sellerId }: StartAutosVerifiedCheckoutInput,
  context: RequestContext,
) {
  const { world, origin } = context;
  const caller = context.requireOneOf(Number(buyerId), Number(sellerId));
  const listing = findListing(listingId, context);
  const discussion = discussions(world).between(Number(buyerId), listing.sellerId, listing.listingId);
  const isPrivate = world.people.find(listing.sellerId)?.kind === 'private';
  if (!discussion || Number(sellerId) !== listing.sellerId || !listing.vehicle || !isPrivate) {
    throw forbidden('This can’t be bought through Verified Checkout.');
  }
  const known = checkouts(world).get(discussion.id);
  if (!known) {
    checkMayWrite(discussion, caller.id, world);
    if (!isForSale(listing)) throw notForSale();
  }
  const checkout = known ?? { buyer: begin('buyer'), seller: begin('seller') };
  checkouts(world).set(discussion.id, checkout);
  return { landingUrl: addressOf(sideOf(checkout, caller.id === listing.sellerId), origin) };
}

const sideOf = ({ buyer, seller }: Checkout, isSeller: boolean) => (isSeller ? seller : buyer);

const addressOf = ({ key }: Side, origin: string) => `${origin}/verified-checkouts/${key}`;

/** How far the two have come, with the caller's own way back to it. */
export function describeCheckout(discussionId: string, { world, caller, origin }: RequestContext) {
  const checkout = checkouts(world).get(discussionId);
  const discussion = discussions(world).find(discussionId);
  if (!checkout || !discussion || !caller) return null;
  return {
    landingUrl: addressOf(sideOf(checkout, caller.id === discussion.seller.userId), origin),
    buyerTransactionStep: checkout.buyer.stepsDone,
    buyerTransactionSteps: STEPS.buyer.length,
    sellerTransactionStep: checkout.seller.stepsDone,
    sellerTransactionSteps: STEPS.seller.length,
  };
}

export const findSide = (key: string, { world }: RequestContext): Side | undefined =>
  [...checkouts(world).values()]
    .flatMap(({ buyer, seller }) => [buyer, seller])
    .find((side) => side.key === key);
