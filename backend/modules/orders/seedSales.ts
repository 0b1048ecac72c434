import type { World } from '../../world';
import { listings } from '../listings/listings';
import { paymentMethods } from '../payments/paymentMethods';
import type { PostalAddress, Refund, Sale } from './sale';

/** Days ago, but for the reason and the answer. */
interface RefundSeed extends Pick<Refund, 'reason' | 'answer'> {
  requested: number;
  answered?: number;
}

interface SaleSeed extends Pick<Sale, 'state'> {
  /** The title of the listing. */
  about: string;
  /** The buyer; left out for the one with all the other sales. */
  buyer?: string;
  /** Dollars; left out for the price asked for. */
  price?: number;
  /** Days ago, like all below. */
  accepted?: number;
  delivered?: number;
  closed?: number;
  claimed?: number;
  refund?: RefundSeed;
}

export const BUYERS_HOME: PostalAddress = {
  name: 'Maya Torres',
  street1: '418 S Walnut St',
  street2: 'Apt 2',
  city: 'Springfield',
  state: 'IL',
  zip: '62704',
};

const RETURN_ADDRESSES: Readonly<Record<string, PostalAddress>> = {
  seller: {
    name: 'Olivia Reed',
    street1: '7300 Farmhouse Ln',
    city: 'Springfield',
    state: 'IL',
    zip: '62711',
  },
  seller2: { name: 'Marcus Hill', street1: '1129 E Ash St', city: 'Springfield', state: 'IL', zip: '62703' },
};

const agreed = { state: 'SELLER_ACCEPTED_OFFER' } as const;

/** Offers in every state, and returns as each side can find them. */
const SEEDS: readonly SaleSeed[] = [
  { about: 'Crystal ball, 5 inch, with stand', price: 36, state: 'BUYER_MADE_OFFER' },
  { about: 'Silk top hat, size 7 1/8', price: 15, state: 'SELLER_REJECTED_OFFER' },
  { about: 'Wool yarn, fourteen skeins', price: 22, state: 'BUYER_CANCELED_OFFER' },
  { about: 'Brass balance scale with weights', price: 40, state: 'SELLER_CANCELED_SALE' },
  { about: 'Pager with belt clip, 1994', ...agreed, accepted: 3, delivered: 0.4 },
  {
    about: 'Mirror ball, 12 inch, with motor',
    ...agreed,
    accepted: 6,
    delivered: 1.5,
    refund: { reason: 'The motor hums, but the ball doesn’t turn.', requested: 0.8 },
  },
  { about: 'Championship yo-yo, ball bearing', ...agreed, accepted: 9, delivered: 5 },
  { about: 'Returning boomerang, birch', ...agreed, accepted: 12, delivered: 8, closed: 7.5 },
  {
    about: 'Karate uniform, size 4, white belt',
    ...agreed,
    accepted: 14,
    delivered: 9,
    refund: { reason: 'It is a size 2.', requested: 8.6, answer: 'declined', answered: 8 },
    claimed: 7,
  },
  {
    about: 'Leather football, hand-stitched',
    ...agreed,
    accepted: 8,
    delivered: 4,
    refund: { reason: 'It loses its air over night.', requested: 3, answer: 'accepted', answered: 2 },
  },
  {
    about: 'Desktop hourglass, one hour',
    ...agreed,
    accepted: 18,
    delivered: 13,
    refund: { reason: 'The glass has a crack at the foot.', requested: 12 },
  },
  {
    about: 'Brass bugle with cord',
    ...agreed,
    accepted: 20,
    delivered: 15,
    refund: { reason: 'No sound comes out of it.', requested: 14, answer: 'accepted', answered: 13 },
  },
  { about: 'Milk glass table lamp', ...agreed, accepted: 5, delivered: 3, closed: 2.5 },
  { about: 'Fishing rods and full tackle box', ...agreed, accepted: 9, delivered: 1 },
  { about: 'Magic set with wand and top hat', buyer: 'seller', ...agreed, accepted: 6, delivered: 3 },
];

export function seedSales(world: World): Sale[] {
  const all = listings(world).all();
  const ago = (days: number | undefined) => (days === undefined ? undefined : world.clock.ago({ days }));
  return SEEDS.map((seed, index) => {
    const { about, buyer = 'buyer', price, state, accepted, delivered, closed, claimed, refund } = seed;
    const listing = all.find(({ title }) => title === about);
    if (!listing) throw new Error(`Nobody sells "${about}".`);
    const buyerId = world.people.named(buyer).id;
    return {
      id: `sale-${index + 1}`,
      listingId: listing.listingId,
      buyerId,
      sellerId: listing.sellerId,
      price: price ?? listing.price,
      shipping: listing.shippingPrice ?? 0,
      isAtItsPrice: false,
      state,
      buyerAddress: buyer === 'buyer' ? BUYERS_HOME : RETURN_ADDRESSES[buyer],
      sellerAddress: RETURN_ADDRESSES[world.people.get(listing.sellerId).account],
      paymentMethodId: paymentMethods(world).defaultOf(buyerId)?.uuid,
      paymentId: accepted ? `payment-sale-${index + 1}` : undefined,
      accepted: ago(accepted),
      // Delivered items were also shipped.
      shipped: delivered ? ago((delivered + (accepted ?? 0)) / 2) : undefined,
      delivered: ago(delivered),
      closed: ago(closed),
      claimed: ago(claimed),
      refund: refund && {
        ...refund,
        requested: world.clock.ago({ days: refund.requested }),
        answered: ago(refund.answered),
      },
    };
  });
}
