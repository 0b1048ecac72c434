import type { ListingPopdown } from '@/graphql/generated/schema';
import { worldState } from '../../world';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { canShip } from '../posting/shippingTerms';

const SEEDED = 2;

/** Listings whose sellers are told that they could ship them, until they have seen enough of it. */
export const shippingNotices = worldState((world) => {
  const seller = world.people.named('seller');
  const suitable = listings(world)
    .of(seller.id)
    .filter((listing) => isForSale(listing) && listing.shippingPrice === undefined)
    .filter(({ categoryId }) => canShip(categoryId).allowShipping);
  return new Set(suitable.slice(0, SEEDED).map(({ listingId }) => listingId));
}, 'shippingNotices');

export const describeNotice = ({ listingId }: Listing): Omit<ListingPopdown, '__typename'> => ({
  listingId,
  message: 'Buyers farther away have looked at this.',
  actionTitle: 'Offer shipping',
  actionPath: `item/${listingId}/edit/shipping`,
});
