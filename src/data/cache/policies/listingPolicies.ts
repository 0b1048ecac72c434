import type { StoreObject, TypePolicies } from '@apollo/client/cache';
import { canonicalStringify } from '@apollo/client/utilities';
import { pagedField } from '../pagedField';

type Filters = readonly { key: string; value?: string | null }[];

let shownFilters: Filters | undefined;

/**
 * My Listings keeps one list for each choice of filters. Edits after a row's action name no filters: they mean the
 * list on the screen, which the screen names here.
 */
export function setShownListingFilters(filters: Filters | undefined) {
  shownFilters = filters;
}

/** Some documents select only one of the two ids, and some none. */
const getListingKey = ({ listingId, id }: StoreObject) => {
  if (listingId) return ['listingId'];
  return id ? ['id'] : false;
};

export const listingPolicies: TypePolicies = {
  Query: {
    fields: {
      myListingsData: pagedField({
        keyArgs: (args) => canonicalStringify(args?.filters ?? shownFilters ?? []),
        getCursor: ({ nextPageCursor }) => nextPageCursor,
        lists: ['listings'],
      }),
      savedListItems: pagedField({
        keyArgs: ['savedListId'],
        getCursor: ({ page }) => page > 1,
        lists: ['items'],
      }),
      promotionResults: pagedField({
        keyArgs: false,
        getCursor: ({ pageCursor }) => pageCursor,
        lists: ['results'],
      }),
    },
  },
  Listing: { keyFields: getListingKey, merge: true },
  // There is one for the signed-in seller, and rows that they have dealt with are taken out of it.
  SellerInsightsResponse: { keyFields: [] },
};
