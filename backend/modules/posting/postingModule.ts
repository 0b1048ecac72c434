import type { BackendModule } from '../../module';
import { findOwnListing } from '../listings/findOwnListing';
import { adviseOnPhoto, photoAdvice } from './adviseOnPhoto';
import { adviseOnPrice } from './adviseOnPrice';
import { attributesOf } from './categoryAttributes';
import { saveListing } from './saveListing';
import { canShip, drawParcel, shippingTerms } from './shippingTerms';
import { suggestCategory } from './suggestCategory';
import { findFeatures, findTrims, readCatalogue } from './vehicleCatalogue';

/** What the steps of posting ask, and the one request that saves a listing. */
export const postingModule: BackendModule = {
  name: 'posting',
  settings: [photoAdvice],
  resolvers: {
    Query: {
      autoCategorizeListing: (_, { title }, { world }) => suggestCategory(title, world),
      fetchShippingPostingInfo: (_, __, { origin }) => shippingTerms(origin),
      getCategoryAttributes: (_, { id }) => ({ attributes: attributesOf(id) }),
      productListingPriceRecommendation: (_, { input }, context) => adviseOnPrice(input, context),
      productListingTitleAndDescriptionRecommendation: (_, { input }, context) =>
        adviseOnPhoto(input.imageBase64, context),
      shippability: (_, { categoryId }) => canShip(categoryId),
      vehicles: (_, { syncToken }) => readCatalogue(syncToken),
      vehicleStyles: (_, { year, make, model }) => ({ trims: findTrims(year, make, model) }),
      vehicleFeatures: (_, { id }) => ({ optionCategories: findFeatures(id) }),
      listingDashboardData: (_, { listingId }, context) => ({ listing: findOwnListing(listingId, context) }),
      fetchListingDashboardData: (_, { listingId }, context) => ({
        listing: findOwnListing(listingId, context),
      }),
    },
    Mutation: {
      createOrUpdateListingV2: (_, { listingInput }, context) => saveListing(listingInput, context),
    },
  },
  routes: [
    {
      method: 'GET',
      path: '/parcels/:name',
      handle: (_request, { name = '' }) =>
        new Response(drawParcel(name.replace('.svg', '')), { headers: { 'content-type': 'image/svg+xml' } }),
    },
  ],
};
