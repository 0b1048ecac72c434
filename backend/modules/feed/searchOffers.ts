import type { RequestContext } from '../../context';
import { categoryMeantBy } from '../categories/categoryTree';
import { interestsOf } from '../interests/interests';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { promotionOf } from '../promotions/promotions';
import { isHiddenFrom } from '../relations/relations';
import { correct } from '../search/correction';
import { categoryFilters } from './categoryFilters';
import { findListings } from './findListings';
import { readSearchRequest, type SearchRequest } from './searchRequest';

/** Finds what is for sale and fits the parameters, the best first, and tells how they were understood. */
export function searchOffers(parameters: ReadonlyMap<string, string>, context: RequestContext) {
  const { world, caller } = context;
  const onOffer = listings(world)
    .all()
    .filter((listing) => isForSale(listing) && !isHiddenFrom(caller, listing.sellerId, world));
  const asked = readSearchRequest(parameters, listings(world), interestsOf(context));
  const { keywords, query } = readKeyword(asked, onOffer);
  const forced = asked.categoryId || asked.skipForcedCategory ? undefined : categoryMeantBy(asked.keyword);
  const request = { ...asked, categoryId: forced?.id ?? asked.categoryId };
  const ownFilters = categoryFilters(request.categoryId, onOffer, parameters);
  const found = findListings(
    request,
    keywords,
    onOffer.filter((listing) => ownFilters.every(({ matches }) => matches(listing))),
    (listing) => promotionOf(listing, world).isPromoted,
  );
  return {
    found,
    request,
    isForcedCategory: forced !== undefined,
    /** Filters that only the category has. */
    ownFilters,
    /** The keyword that counts, which may be a corrected one. */
    keyword: keywords[0] ?? '',
    query,
  };
}

/** What is searched for, and what the app says about it. */
function readKeyword({ keyword, skipCorrection, hasPhoto }: SearchRequest, onOffer: readonly Listing[]) {
  if (!keyword || hasPhoto) return { keywords: [], query: null };
  const correction = skipCorrection ? undefined : correct(keyword, onOffer);
  const suggested = correction?.suggestedQuery ?? keyword;
  const keywords = {
    ORIGINAL_QUERY: [keyword],
    SUGGESTED_QUERY: [suggested],
    MIXED_FEED: [keyword, suggested],
  }[correction?.decision ?? 'ORIGINAL_QUERY'];
  return {
    keywords,
    query: {
      originalQuery: keyword,
      appliedQuery: keywords.at(-1),
      suggestedQuery: correction?.suggestedQuery,
      decisionType: correction?.decision,
    },
  };
}
