import { DeliveryMethodOption } from '@/config/searchParameters';
import { liesIn } from '../categories/categoryTree';
import type { Listing } from '../listings/listing';
import { distanceInMiles } from '../location/geocoder';
import { relevance } from '../search/relevance';
import type { SearchRequest, SortOrder } from './searchRequest';

/** Where a listing stands in its feed; compared number by number, the smallest first. */
export type Rank = readonly number[];

export interface Ranked {
  listing: Listing;
  rank: Rank;
}

interface Candidate {
  listing: Listing;
  miles: number;
  score: number;
  isPromoted: boolean;
}

/** All that a search finds, in its order. `keywords` widen each other; none at all finds everything. */
export function findListings(
  request: SearchRequest,
  keywords: readonly string[],
  onOffer: readonly Listing[],
  isPromoted: (listing: Listing) => boolean,
): Ranked[] {
  return onOffer
    .filter((listing) => matchesFilters(listing, request))
    .map((listing) => ({
      listing,
      miles: distanceInMiles(request.place, listing.place),
      score:
        keywords.length > 0
          ? Math.max(0, ...keywords.map((keyword) => relevance(listing, keyword)))
          : Number(request.preferred.some((categoryId) => liesIn(listing.categoryId, categoryId))),
      isPromoted: isPromoted(listing),
    }))
    .filter((candidate) => isDeliverable(candidate, request))
    .filter(({ score }) => keywords.length === 0 || score > 0)
    .map((candidate) => ({
      listing: candidate.listing,
      rank: [...ORDERS[request.sort](candidate), candidate.listing.id],
    }))
    .sort((a, b) => compareRanks(a.rank, b.rank));
}

const ORDERS: Record<SortOrder, (candidate: Candidate) => number[]> = {
  best: ({ listing, score, isPromoted }) => [-score, isPromoted ? 0 : 1, -listing.posted],
  newest: ({ listing }) => [-listing.posted],
  closest: ({ listing, miles }) => [miles, -listing.posted],
  cheapest: ({ listing }) => [listing.price, -listing.posted],
  dearest: ({ listing }) => [-listing.price, -listing.posted],
};

export function compareRanks(a: Rank, b: Rank) {
  const index = a.findIndex((value, position) => value !== b[position]);
  return index < 0 ? 0 : (a[index] ?? 0) - (b[index] ?? 0);
}

function matchesFilters(listing: Listing, request: SearchRequest) {
  const { categoryId, conditions, minimumPrice, maximumPrice, route, similarTo } = request;
  return (
    (!categoryId || liesIn(listing.categoryId, categoryId)) &&
    (conditions.length === 0 || conditions.includes(listing.condition)) &&
    listing.price >= (minimumPrice ?? 0) &&
    listing.price <= (maximumPrice ?? Number.POSITIVE_INFINITY) &&
    listing !== similarTo &&
    (route !== 'SIMILAR_EXCLUDE_SELLER' || listing.sellerId !== similarTo?.sellerId) &&
    (route !== 'PRICE_DROP' || listing.originalPrice !== undefined) &&
    (route !== 'FREE' || listing.price === 0) &&
    (route !== 'BEST_VALUE' || listing.isGoodDeal)
  );
}

/** Listings from far away are found only if they can be sent. */
function isDeliverable({ listing, miles }: Candidate, { delivery, miles: reach }: SearchRequest) {
  const isShipped = listing.shippingPrice !== undefined;
  const isNear = miles <= reach;
  if (delivery === DeliveryMethodOption.Shipping) return isShipped;
  return isNear || (isShipped && delivery === DeliveryMethodOption.PickupShipping);
}
