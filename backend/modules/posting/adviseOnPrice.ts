import type { ListingCondition, ProductListingPriceRecommendationInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { liesIn } from '../categories/categoryTree';
import { listings } from '../listings/listings';
import { traceAdvice } from './recommendation';

/** Price advice needs at least this many prices. */
const FEWEST = 2;

/** What things fetch, compared with used ones. */
const worth: Record<ListingCondition, number> = {
  NEW: 1.4,
  REFURBISHED: 1.15,
  OPEN_BOX: 1.25,
  USED: 1,
  BROKEN: 0.4,
  OTHER: 1,
};

const readPart = (sorted: readonly number[], part: number) =>
  sorted[Math.round((sorted.length - 1) * part)] ?? 0;

/** Says what things of the category sell for; nothing for one with too few of them. */
export function adviseOnPrice(
  { categoryId, condition }: ProductListingPriceRecommendationInput,
  { world, requireUser }: RequestContext,
): Answered<'PriceRecommendation'> | null {
  requireUser();
  const prices = listings(world)
    .all()
    .flatMap((listing) => (categoryId && liesIn(listing.categoryId, categoryId) ? listing.price : []))
    .filter((price) => price > 0)
    .sort((one, other) => one - other);
  if (prices.length < FEWEST) return null;

  const at = (part: number) => Math.max(1, Math.round(readPart(prices, part) * worth[condition ?? 'USED']));
  const recommendedPrice = String(at(0.5));
  return {
    recommendedPriceMin: String(at(0.1)),
    recommendedPrice,
    recommendedPriceMax: String(at(0.9)),
    recommendedPriceCR: traceAdvice('PRICE', recommendedPrice, world),
  };
}
