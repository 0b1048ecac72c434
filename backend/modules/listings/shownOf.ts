import type { World } from '../../world';
import { isArchived, type Listing } from './listing';
import { listings } from './listings';

/** What a seller's profile shows: first what is for sale, then what was sold. */
export function shownOf(sellerId: number, query: string, world: World): Listing[] {
  const wanted = query.trim().toLowerCase();
  const own = listings(world)
    .of(sellerId)
    .filter((listing) => !isArchived(listing) && listing.title.toLowerCase().includes(wanted))
    .sort((a, b) => b.posted - a.posted);
  return (['LISTED', 'SOLD'] as const).flatMap((state) => own.filter((listing) => listing.state === state));
}
