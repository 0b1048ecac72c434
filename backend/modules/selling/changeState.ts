import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { findOwnListing } from '../listings/findOwnListing';
import { isArchived, isForSale, type Listing } from '../listings/listing';
import { type ListingChange, listings } from '../listings/listings';
import { buyerByParcel } from '../orders/buyerByParcel';
import { closeOffers } from '../orders/settle';

/** Archives all of the listings or none: finds all before the first one changes. */
export function archive(ids: readonly string[], context: RequestContext) {
  for (const listing of findAll(ids, context)) {
    if (isArchived(listing)) continue;
    set(listing, listing.state === 'SOLD' ? { isPutAway: true } : { state: 'UNLISTED' }, context);
    closeOffers(listing, context.world);
  }
  return true;
}

export function unarchive(ids: readonly string[], context: RequestContext) {
  for (const listing of findAll(ids, context)) {
    if (!isArchived(listing)) continue;
    set(listing, listing.state === 'SOLD' ? { isPutAway: false } : { state: 'LISTED' }, context);
  }
  return true;
}

const findAll = (ids: readonly string[], context: RequestContext) =>
  ids.map((id) => findOwnListing(id, context));

export function markSold(id: string, context: RequestContext) {
  const listing = findOwnListing(id, context);
  if (listing.state === 'SOLD') {
    if (buyerByParcel(listing.listingId, context.world)) throw refusal(JUST_SOLD);
    // Listings are sold once, also if the request comes again because the answer got lost.
    return true;
  }
  if (!isForSale(listing)) throw refusal(NOT_FOR_SALE);
  set(listing, { state: 'SOLD' }, context);
  closeOffers(listing, context.world);
  return true;
}

/** The seller has looked: it is still there, and for sale again if it wasn't. */
export function confirmAvailable(id: string, context: RequestContext) {
  const listing = findOwnListing(id, context);
  if (!isForSale(listing) && listing.state !== 'UNLISTED') throw refusal(GONE);
  set(listing, { state: 'LISTED', confirmed: context.world.clock.now() }, context);
  return true;
}

/** Changes of state leave the edit date alone: they change nothing that the listing says. */
const set = (listing: Listing, change: ListingChange, { world }: RequestContext) =>
  listings(world).change(listing, { edited: listing.edited, ...change });

const NOT_FOR_SALE = {
  code: 'NOT_FOR_SALE',
  title: 'This item isn’t for sale',
  message: 'Unarchive it first, then mark it as sold.',
};

const JUST_SOLD = {
  code: 'JUST_SOLD',
  title: 'This was just sold',
  message: 'It was bought with shipping, so it has to be sent. You find the details in your inbox.',
};

const GONE = {
  code: 'NOT_AVAILABLE',
  title: 'This item is gone',
  message: 'It has been sold or removed, so it can’t be for sale again.',
};
