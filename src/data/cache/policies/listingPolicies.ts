import type { StoreObject, TypePolicies } from '@apollo/client/cache';
import { pagedField } from '../pagedField';

/** Some documents select only one of the two ids, and some none. */
const getListingKey = ({ listingId, id }: StoreObject) => {
  if (listingId) return ['listingId'];
  return id ? ['id'] : false;
};

export const listingPolicies: TypePolicies = {
  Query: {
    fields: {
      myListingsData: pagedField({
        keyArgs: ['filters'],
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
