import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

type Item = Pick<ListingDetailFragment, 'isOwnItem' | 'isRemoved' | 'isSold' | 'isUnlisted' | 'owner'>;

/** How a buyer goes on from here, or why they can't. */
export type NextStep = 'ask' | 'chat' | 'removed' | 'own' | 'sold' | 'unlisted';

/** Sellers who take calls do so for unlisted items too, but nobody answers for a sold one. */
export function getNextStep(item: Item, isGBBTierConfigEnabled: boolean): NextStep {
  const profile = item.owner?.profile;
  const takesCalls = isGBBTierConfigEnabled
    ? profile?.profileFeatures?.canClickToCall
    : profile?.clickToCallEnabled;
  if (item.isRemoved) return 'removed';
  if (item.isOwnItem) return 'own';
  if (item.isSold) return 'sold';
  if (takesCalls) return 'chat';
  return item.isUnlisted ? 'unlisted' : 'ask';
}
