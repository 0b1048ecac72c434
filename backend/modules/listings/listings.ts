import { type World, worldState } from '../../world';
import type { Listing } from './listing';
import { createListingId, seedListings } from './seedListings';

type NewListing = Omit<Listing, 'id' | 'listingId' | 'posted' | 'edited' | 'sold'> & { posted?: number };

/** What happens to a listing; who owns it and how it is called stay. */
export type ListingChange = Partial<Omit<Listing, 'id' | 'listingId' | 'sellerId'>>;

/**
 * Everything that is or was for sale. Feeds, item pages, profiles and chats read it here at every request, and
 * changes are made here only, so that each of them shows everywhere at once.
 */
export class Listings {
  private readonly byItemId = new Map<number, Listing>();
  private readonly byListingId = new Map<string, Listing>();

  constructor(
    private readonly world: World,
    seeds: readonly Listing[],
  ) {
    for (const listing of seeds) this.put(listing);
  }

  create(listing: NewListing): Listing {
    const { posted = this.world.clock.now() } = listing;
    const id = Math.max(...this.byItemId.keys()) + 1;
    return this.put({
      ...listing,
      id,
      listingId: createListingId(listing.title, id),
      posted,
      edited: posted,
    });
  }

  /** Replaces the record of a listing, so that what was worked out from the old one counts no longer. */
  change(listing: Listing, change: ListingChange): Listing {
    const now = this.world.clock.now();
    const current = this.byItemId.get(listing.id) ?? listing;
    const sold = change.state === 'SOLD' ? now : current.sold;
    return this.put({ ...current, sold, edited: now, ...change });
  }

  /** Takes both ids: listing ids contain a hyphen, item ids are plain digits. */
  find(id: number | string): Listing | undefined {
    return this.byListingId.get(String(id)) ?? this.byItemId.get(Number(id));
  }

  all(): Listing[] {
    return [...this.byItemId.values()];
  }

  of(sellerId: number): Listing[] {
    return this.all().filter((listing) => listing.sellerId === sellerId);
  }

  private put(listing: Listing) {
    this.byItemId.set(listing.id, listing);
    this.byListingId.set(listing.listingId, listing);
    return listing;
  }
}

export const listings = worldState((world) => new Listings(world, seedListings(world)), 'listings');
