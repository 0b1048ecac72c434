import {
  type ListingInsightsFragmentFragment,
  SellerInsightsAddBrandFragmentFragmentDoc,
  SellerInsightsAddImagesFragmentFragmentDoc,
  type SellerInsightsDashboardQuery,
  SellerInsightsPromoteFragmentFragmentDoc,
} from '@/graphql/generated/seller-insights';
import { InsightsCategory } from '../InsightsCategory';

export type InsightsData = NonNullable<SellerInsightsDashboardQuery['sellerInsights']>;

/** One of the seller's own listings that could do better. */
export type InsightsListing = ListingInsightsFragmentFragment;

export const SELLER_INSIGHTS_ADD_BRAND_FRAGMENT = {
  fragment: SellerInsightsAddBrandFragmentFragmentDoc,
  fragmentName: 'SellerInsightsAddBrandFragment',
};

export const SELLER_INSIGHTS_ADD_IMAGES_FRAGMENT = {
  fragment: SellerInsightsAddImagesFragmentFragmentDoc,
  fragmentName: 'SellerInsightsAddImagesFragment',
};

export const SELLER_INSIGHTS_PROMOTE_FRAGMENT = {
  fragment: SellerInsightsPromoteFragmentFragmentDoc,
  fragmentName: 'SellerInsightsPromoteFragment',
};

/** How each category is read from the cache, and written back. */
export const insightFragments = {
  [InsightsCategory.AddBrand]: SELLER_INSIGHTS_ADD_BRAND_FRAGMENT,
  [InsightsCategory.AddImages]: SELLER_INSIGHTS_ADD_IMAGES_FRAGMENT,
  [InsightsCategory.Promote]: SELLER_INSIGHTS_PROMOTE_FRAGMENT,
};
