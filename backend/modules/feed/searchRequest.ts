import { isCategoryANonShippableCategory } from '@/config/categories/categoryRules';
import {
  CONDITION_FILTER_NAME,
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
  DISTANCE_FILTER_NAME,
  IMAGE_BINARY_BASE64,
  MAXIMUM_PRICE,
  MINIMUM_PRICE,
  SKIP_FORCED_CATEGORY,
  SKIP_QUERY_CORRECTION,
  SORT_FILTER_NAME,
} from '@/config/searchParameters';
import { ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import type { Listing } from '../listings/listing';
import type { Listings } from '../listings/listings';
import { findZipcode } from '../location/geocoder';
import { home } from '../location/places';

export const DISTANCES = [5, 10, 20, 30, 50, 100] as const;
export const DEFAULT_DISTANCE = 50;

export const SORT_ORDERS = {
  best: 'Best match',
  newest: 'Newest first',
  closest: 'Closest first',
  cheapest: 'Price: low to high',
  dearest: 'Price: high to low',
} as const;

export type SortOrder = keyof typeof SORT_ORDERS;

/** Photo searches find this many of the newest things: nobody looks at the photo. */
const LOOKALIKES = 12;

/** Keywords are cut at this length: nobody types more, and comparing long ones takes too long. */
const LONGEST_KEYWORD = 200;

/** What a feed is asked for, read from the parameters of a search. */
export interface SearchRequest {
  keyword: string;
  categoryId: string;
  delivery: DeliveryMethodOption;
  miles: number;
  sort: SortOrder;
  conditions: readonly string[];
  minimumPrice?: number;
  maximumPrice?: number;
  place: { latitude: number; longitude: number };
  skipCorrection: boolean;
  skipForcedCategory: boolean;
  hasPhoto: boolean;
  route?: ModularFeedExplicitRoutes;
  /** Things similar to this listing are wanted. */
  similarTo?: Listing;
  /** Categories that the person likes best; their things come first where nothing else decides. */
  preferred: readonly string[];
  /** Page size, if the caller asks for one. */
  limit?: number;
}

export function readSearchRequest(
  parameters: ReadonlyMap<string, string>,
  known: Listings,
  preferred: readonly string[] = [],
): SearchRequest {
  const text = (name: string) => parameters.get(name)?.trim() ?? '';
  const number = (name: string) => {
    const value = Number.parseFloat(text(name));
    return Number.isFinite(value) ? value : undefined;
  };
  const hasPhoto = text(IMAGE_BINARY_BASE64) !== '';
  const similarTo = known.find(text('listingId'));
  const sort = text(SORT_FILTER_NAME);
  const categoryId = text('cid') || (similarTo?.categoryId.split('.')[0] ?? '');
  // Cars aren't shipped: a choice that people have made among other things would leave them without any.
  const delivery = isCategoryANonShippableCategory(categoryId) ? '' : text(DELIVERY_FLAGS_FILTER_NAME);
  return {
    keyword: cutKeyword(text('query') || text('q')),
    categoryId,
    delivery:
      Object.values(DeliveryMethodOption).find((option) => option === delivery) ??
      DEFAULT_DELIVERY_METHOD_OPTION,
    miles: number(DISTANCE_FILTER_NAME) ?? DEFAULT_DISTANCE,
    sort: isSortOrder(sort) ? sort : 'best',
    conditions: text(CONDITION_FILTER_NAME).split(',').filter(Boolean),
    minimumPrice: number(MINIMUM_PRICE),
    maximumPrice: number(MAXIMUM_PRICE),
    place: readPlace(number('lat'), number('lon'), text('zipcode')),
    skipCorrection: text(SKIP_QUERY_CORRECTION) === 'true',
    skipForcedCategory: text(SKIP_FORCED_CATEGORY) === 'true',
    hasPhoto,
    route: Object.values(ModularFeedExplicitRoutes).find((route) => route === text('explicit_route')),
    similarTo,
    preferred,
    limit: hasPhoto ? LOOKALIKES : number('limit'),
  };
}

export const cutKeyword = (keyword: string) => keyword.slice(0, LONGEST_KEYWORD);

const isSortOrder = (name: string): name is SortOrder => Object.hasOwn(SORT_ORDERS, name);

/** The place of a search: the home town for people who haven't said where they are. */
function readPlace(latitude: number | undefined, longitude: number | undefined, zipcode: string) {
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  return findZipcode(zipcode) ?? home;
}
