import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { ListingState } from '@/graphql/generated/schema';

type Listings = readonly SellingListingFragment[] | null | undefined;

const isPromotable = ({ state, itemActions, purchasedItemPromos }: SellingListingFragment) =>
  state === ListingState.Listed &&
  !purchasedItemPromos?.hasActiveSubscription &&
  Boolean(itemActions?.promos?.length);

const hasRunningPromotions = ({ purchasedItemPromos }: SellingListingFragment) =>
  Boolean(purchasedItemPromos?.activePromos?.promotions?.length);

/** Eligible listings for a place of the subscription; those that nothing promotes yet come first. */
export function filterAndSortEligibleListings(
  listings: Listings,
  excludedId?: string | number | null,
): SellingListingFragment[] {
  const eligible = listings?.filter((listing) => listing.id !== excludedId && isPromotable(listing)) ?? [];
  return [
    ...eligible.filter((listing) => !hasRunningPromotions(listing)),
    ...eligible.filter(hasRunningPromotions),
  ];
}

/** Dearest listing; of equal ones the first. What costs nothing isn't worth a promotion. */
const findDearest = (listings: readonly SellingListingFragment[]) =>
  listings.reduce<SellingListingFragment | null>(
    (best, listing) => (Number(listing.price) > Number(best?.price ?? 0) ? listing : best),
    null,
  );

/** The listing to promote when nobody has chosen one. */
export function searchForEligibleItemInListings(listings: Listings): SellingListingFragment | null {
  const eligible = listings?.filter(isPromotable) ?? [];
  const isPromoted = ({ purchasedItemPromos }: SellingListingFragment) => purchasedItemPromos?.isPromoted;
  return findDearest(eligible.filter((listing) => !isPromoted(listing))) ?? findDearest(eligible);
}
