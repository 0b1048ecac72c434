import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { Listing } from './listing';
import { listings } from './listings';

/** The caller's own listing behind either id, for whoever wants to change it; anything else ends in a refusal. */
export function findOwnListing(
  id: number | string,
  { world, requireOneOf }: Pick<RequestContext, 'world' | 'requireOneOf'>,
): Listing {
  const listing = listings(world).find(id);
  if (!listing || listing.state === 'DELETED') throw notFound("This item doesn't exist.");
  requireOneOf(listing.sellerId);
  return listing;
}
