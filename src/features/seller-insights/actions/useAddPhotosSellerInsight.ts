import { InsightsCategory } from '../InsightsCategory';
import { type ListingCheck, useSellerInsightsEditListingFlow } from './useSellerInsightsEditListingFlow';
import { useSellerInsightsScreenData } from './useSellerInsightsScreenData';

const USUAL_MINIMUM = 3;

export const createPhotosAddedValidationHandler =
  (minimum: number): ListingCheck =>
  ({ photos }) =>
    (photos?.length ?? 0) >= minimum;

/** The listings with too few photos, and the way to add some. */
export function useAddPhotosSellerInsight({ dataCacheId }: { dataCacheId: string | undefined }) {
  const { markListingAsActedOn, readInsight, ...insight } = useSellerInsightsScreenData({
    sellerInsightType: InsightsCategory.AddImages,
    dataCacheId,
  });
  const { onListingPressed } = useSellerInsightsEditListingFlow({
    markListingAsActedOn,
    validateListingWasUpdated: (listing) => {
      const known = readInsight();
      const minimum = known && 'minimumImagesPerListing' in known && known.minimumImagesPerListing;
      return createPhotosAddedValidationHandler(minimum || USUAL_MINIMUM)(listing);
    },
  });
  return { ...insight, onListingPressed };
}
