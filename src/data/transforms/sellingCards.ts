import { readInstant } from '@/config/format/readDate';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { ListingState } from '@/graphql/generated/schema';
import { isListingSold } from './isListingSold';

interface SellingCardPromotion {
  /** "plus" is the place that comes with a subscription. */
  variant: 'plus' | 'promoted' | 'expired';
  expires?: Date;
}

const coverOf = ({ photos }: Pick<SellingListingFragment, 'photos'>) => photos?.[0]?.list?.url ?? '';

function promotionOf({
  state,
  purchasedItemPromos: promos,
}: SellingListingFragment): SellingCardPromotion | undefined {
  const isRunning = promos?.isVantaro || promos?.isPromoted;
  if (isRunning && isListingSold(state)) return { variant: 'expired' };
  if (promos?.isVantaro) return { variant: 'plus' };
  const expires = readInstant(promos?.expireDate);
  if (promos?.isPromoted) return { variant: 'promoted', expires };
  return promos?.hasExpiredPromos ? { variant: 'expired', expires } : undefined;
}

/** One of the user's own listings in brief, and how much notice people take of it. */
export const transformMyOffersSellingQuery = (listing: SellingListingFragment) => ({
  title: listing.title,
  views: listing.viewCount ?? 0,
  image: coverOf(listing),
  conversationCount: listing.discussionCount ?? 0,
  sold: isListingSold(listing.state),
  unlisted: listing.state === ListingState.Unlisted || listing.state === ListingState.Pending,
  promotion: promotionOf(listing),
});

/** One of the user's archived listings in brief. */
export const transformArchivedMyOffersSellingQuery = (
  listing: Pick<SellingListingFragment, 'originalTitle' | 'photos' | 'state'>,
) => ({
  title: listing.originalTitle,
  image: coverOf(listing),
  sold: isListingSold(listing.state),
});
