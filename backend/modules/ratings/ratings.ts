import { type World, worldState } from '../../world';
import { discussions } from '../chat/discussions';
import type { Listing } from '../listings/listing';
import { buyerByParcel } from '../orders/buyerByParcel';

interface Rating {
  /** Absent when the sale took place elsewhere, or not at all. */
  ratedId?: number;
}

const keyOf = (raterId: number, { id }: Listing) => `${raterId}:${id}`;

/** What the two sides of each sale have said about each other. */
class Ratings {
  private readonly given = new Map<string, Rating>();

  has(raterId: number, listing: Listing) {
    return this.given.has(keyOf(raterId, listing));
  }

  add(raterId: number, listing: Listing, rating: Rating) {
    this.given.set(keyOf(raterId, listing), rating);
  }

  /** The buyer whom the seller has named; undefined while nobody, null for somebody from elsewhere. */
  buyerOf(listing: Listing): number | null | undefined {
    const rating = this.given.get(keyOf(listing.sellerId, listing));
    return rating && (rating.ratedId ?? null);
  }
}

export const ratings = worldState(() => new Ratings(), 'ratings');

const knownBuyer = (listing: Listing, world: World) =>
  buyerByParcel(listing.listingId, world) ?? ratings(world).buyerOf(listing);

/** Possible buyers: everybody who has talked with the seller about it, until the seller names one. */
export function possibleBuyers(listing: Listing, world: World): number[] {
  const buyer = knownBuyer(listing, world);
  if (buyer !== undefined) return buyer === null ? [] : [buyer];
  return discussions(world)
    .of(listing.sellerId)
    .filter(({ listingId }) => listingId === listing.listingId)
    .map((discussion) => discussion.buyer.userId);
}

/** Until the buyer is known, a question alone makes nobody one: the seller has to have answered it. */
export function mayRateSeller(raterId: number, listing: Listing, world: World): boolean {
  const buyer = knownBuyer(listing, world);
  if (buyer !== undefined) return buyer === raterId;
  const discussion = discussions(world).between(raterId, listing.sellerId, listing.listingId);
  return discussion?.messages.some(({ senderId }) => senderId === listing.sellerId) ?? false;
}
