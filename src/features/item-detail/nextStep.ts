import { getEngagementButtonDisplay } from '@/data/transforms/getEngagementButtonDisplay';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

/** How a buyer goes on from here, or why they can't. Who can make an offer can also ask, and who can call also chat. */
export type NextStep = 'offer' | 'ask' | 'call' | 'removed' | 'own' | 'sold' | 'unlisted';

/** Sellers who take calls do so for unlisted items too, but nobody answers for a sold one. */
export function getNextStep(item: ListingDetailFragment, isGBBTierConfigEnabled: boolean): NextStep {
  const profile = item.owner?.profile;
  const takesCalls = isGBBTierConfigEnabled
    ? profile?.profileFeatures?.canClickToCall
    : profile?.clickToCallEnabled;
  if (item.isRemoved) return 'removed';
  if (item.isOwnItem) return 'own';
  if (item.isSold) return 'sold';
  if (takesCalls) return 'call';
  if (item.isUnlisted) return 'unlisted';
  return getEngagementButtonDisplay(transformListingDetail(item), false, false).showMakeOffer
    ? 'offer'
    : 'ask';
}
