import { worldState } from '../../world';
import type { Listing } from './listing';
import { seedListings } from './seedListings';

/** Everything that is or was for sale. */
export class Listings {
  private readonly byItemId = new Map<number, Listing>();
  private readonly byListingId = new Map<string, Listing>();

  constructor(seeds: readonly Listing[]) {
    for (const listing of seeds) this.add(listing);
  }

  add(listing: Listing) {
    this.byItemId.set(listing.id, listing);
    this.byListingId.set(listing.listingId, listing);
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
}

export const listings = worldState((world) => new Listings(seedListings(world)), 'listings');
