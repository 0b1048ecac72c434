import { InsightsCategory } from '../InsightsCategory';
import { type ListingCheck, useSellerInsightsEditListingFlow } from './useSellerInsightsEditListingFlow';
import { useSellerInsightsScreenData } from './useSellerInsightsScreenData';

const BRAND = 'brand';

const DETAILS_STEP = 1;

/** Older listings name their brand with a capital letter. */
export const validateBrandAddedToListing: ListingCheck = ({ listingCategory }) =>
  listingCategory?.categoryAttributeMap?.some(
    ({ attributeName, attributeValue }) =>
      attributeName?.toLowerCase() === BRAND && attributeValue?.some((value) => Boolean(value)),
  ) ?? false;

/** The listings that lack a brand, and the way to add one. */
export function useAddBrandSellerInsight({ dataCacheId }: { dataCacheId: string | undefined }) {
  const { markListingAsActedOn, readInsight, ...insight } = useSellerInsightsScreenData({
    sellerInsightType: InsightsCategory.AddBrand,
    dataCacheId,
  });
  const { onListingPressed } = useSellerInsightsEditListingFlow({
    markListingAsActedOn,
    validateListingWasUpdated: validateBrandAddedToListing,
    editAtStep: DETAILS_STEP,
  });
  return { ...insight, onListingPressed };
}
