import {
  GetProductListingPriceRecommendationDocument,
  type GetProductListingPriceRecommendationQuery,
} from '@/graphql/generated/post-advice';
import {
  AutoCategorizationAction,
  type ProductListingPriceRecommendationInput,
} from '@/graphql/generated/schema';
import type { ItemPriceAdvice } from '../item/changeItem';
import { useAdvice } from './useAdvice';

function transformRecommendationResponse(
  answer: GetProductListingPriceRecommendationQuery | undefined,
): ItemPriceAdvice {
  const advice = answer?.productListingPriceRecommendation;
  return {
    minPrice: advice?.recommendedPriceMin ?? undefined,
    recommendedPrice: advice?.recommendedPrice ?? undefined,
    maxPrice: advice?.recommendedPriceMax ?? undefined,
    priceCR: advice?.recommendedPriceCR,
    validPriceRecommendation: Boolean(advice),
    categoryId: advice?.recommendedCategory?.categoryId ?? undefined,
    forcedCategory: advice?.recommendedCategory?.action === AutoCategorizationAction.Enforce,
    categoryCR: advice?.recommendedCategoryCR,
  };
}

/** Asks what similar things sell for. */
export function usePriceRecommendation() {
  const { ask, loading } = useAdvice(GetProductListingPriceRecommendationDocument);

  async function getPriceRecommendation(input: ProductListingPriceRecommendationInput) {
    const { data, isLatest } = await ask(() => ({ input }));
    return isLatest ? transformRecommendationResponse(data) : undefined;
  }
  return { getPriceRecommendation, loading };
}
