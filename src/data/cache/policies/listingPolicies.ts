import type { FieldPolicy, StoreObject, TypePolicies } from '@apollo/client/cache';
import { pagedField } from '../pagedField';

/** Listings have two ids, of which some documents select only one, and some none. */
const getListingKey = ({ listingId, id }: StoreObject) => {
  if (listingId) return ['listingId'];
  return id ? ['id'] : false;
};

/** Some documents read less of an offer than others: what they leave out stays known, or lists would load anew. */
const offersBy = (idField: string): FieldPolicy<StoreObject[] | null> => ({
  merge: (existing, incoming, { mergeObjects }) =>
    incoming?.map((offer) => {
      const known = existing?.find((one) => one[idField] === offer[idField]);
      return known ? mergeObjects(known, offer) : offer;
    }) ?? null,
});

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
  ListingCategory: {
    keyFields: false,
    merge: (existing, incoming, { mergeObjects }) =>
      existing?.id === incoming?.id ? mergeObjects(existing, incoming) : incoming,
  },
  ItemActions: {
    keyFields: false,
    merge: true,
    fields: { promos: offersBy('promoType'), inventoryPromos: offersBy('inventoryPromoId') },
  },
  PurchasedPromos: { keyFields: false, merge: true },
  // Seller insights are one record for the signed-in seller, from which handled rows are taken out.
  SellerInsightsResponse: { keyFields: [] },
};
