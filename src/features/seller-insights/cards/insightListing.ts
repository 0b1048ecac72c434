import { formatMoney } from '@/config/format/money';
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
  price,
  postDate,
  photos,
}: ListingInsightsFragmentFragment): InsightListing => ({
  listingId,
  title: title ?? '',
  formattedPrice: formatMoney(price),
  postDate: postDate ?? undefined,
  imageUrl: photos?.[0]?.list?.url ?? undefined,
});
