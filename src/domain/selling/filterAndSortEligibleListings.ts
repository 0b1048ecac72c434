import type { SellingListingFragment } from '@/graphql/generated/handwritten/listing-dashboard';
import { ListingState } from '@/graphql/generated/schema';

/** The seller's other listings that a promotion could go to, those without one first. */
export function filterAndSortEligibleListings(
  listings: readonly SellingListingFragment[],
  exceptId?: string,
): SellingListingFragment[] {
  const eligible = listings.filter(
    ({ id, state, itemActions, purchasedItemPromos }) =>
      id !== exceptId &&
      state === ListingState.Listed &&
      !purchasedItemPromos?.hasActiveSubscription &&
      Boolean(itemActions?.promos?.length),
  );
  const isPromoted = ({ purchasedItemPromos }: SellingListingFragment) =>
    Boolean(purchasedItemPromos?.activePromos);
  return [...eligible.filter((one) => !isPromoted(one)), ...eligible.filter(isPromoted)];
}
