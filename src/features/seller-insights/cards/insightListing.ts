import type { ListingInsightsFragmentFragment } from '@/graphql/generated/seller-insights';

/** One of the seller's own listings that could do better, as the cards and lists show it. */
export interface InsightListing {
  listingId: string;
  title: string;
  formattedPrice: string;
  postDate?: string;
  imageUrl?: string;
}

export const transformListingToInsightListing = ({
  listingId,
  title,
  formattedPrice,
  postDate,
  photos,
}: ListingInsightsFragmentFragment): InsightListing => ({
  listingId,
  title: title ?? '',
  formattedPrice: formattedPrice ?? '',
  postDate: postDate ?? undefined,
  imageUrl: photos?.[0]?.list?.url ?? undefined,
});
