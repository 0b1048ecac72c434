import { randomUUID } from 'node:crypto';
import type { StartAutosVerifiedCheckoutInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden } from '../../errors';
import { type World, worldState } from '../../world';
import { findListing, notForSale } from '../chat/conversation';
import { type Discussion, membersOf } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { checkMayWrite } from '../chat/rules';
import { notifications } from '../inbox/notifications';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { NOT_CHARGED } from '../orders/notCharged';
import { closeOffers } from '../orders/settle';
import { firstNameOf } from '../people/firstName';

const PAYING = 'Pay, or choose financing';

export const STEPS = {
  buyer: ['Show who you are', PAYING, 'Sign the papers'],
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
  if (!known) {
    checkouts(world).set(discussion.id, checkout);
    tellBoth(discussion, world);
  }
  return { landingUrl: addressOf(sideOf(checkout, caller.id === listing.sellerId), origin) };
}

/** The chat of either side shows how far both are, also while it is open. */
function tellBoth(discussion: Discussion, world: World) {
  for (const { userId } of membersOf(discussion)) discussions(world).tellOf(discussion, userId);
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

function discussionOf(side: Side, world: World) {
  const [id = ''] =
    [...checkouts(world)].find(([, { buyer, seller }]) => side === buyer || side === seller) ?? [];
  return discussions(world).find(id);
}

/** Takes the next step of one side. A second press, or a page sent again, names one that is done. */
export function takeStep(side: Side, step: string | null, { world }: RequestContext) {
  const next = STEPS[side.role][side.stepsDone];
  if (step !== String(side.stepsDone) || next === undefined) return;
  const discussion = discussionOf(side, world);
  if (next === PAYING) sellCar(discussion, world);
  side.stepsDone += 1;
  if (discussion) tellBoth(discussion, world);
}

/** Several buyers can have begun: whoever pays first has the car, and nobody pays for it after them. */
function sellCar(discussion: Discussion | undefined, world: World) {
  const car = listings(world).find(discussion?.listingId ?? '');
  if (!discussion || !car || !isForSale(car)) throw notForSale(NOT_CHARGED);
  listings(world).change(car, { state: 'SOLD', edited: car.edited });
  closeOffers(car, world);
  const buyer = world.people.get(discussion.buyer.userId);
  notifications(world).tell({
    ownerId: car.sellerId,
    type: 'order',
    text: `${firstNameOf(buyer)} has paid for “${car.title}”. Open your conversation to see what is left for you to do.`,
    picture: car.pictures[0],
    listingId: car.listingId,
    actionPath: `chat/${discussion.id}`,
  });
}
