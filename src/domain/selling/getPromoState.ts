import { ListingState } from '@/graphql/generated/schema';

export interface PromotedListing {
  state?: string | null;
  soldWithPromotion?: boolean | null;
  purchasedItemPromos?: {
    hasActiveSubscription?: boolean | null;
    isPromoted?: boolean | null;
    hasExpiredPromos?: boolean | null;
    stackedDate?: string | null;
    activePromos?: { labelName?: string | null; noEndDate?: boolean | null } | null;
  } | null;
}

export type PromoState = 'sold' | 'promotionSold' | 'subscription' | 'promoted' | 'expired' | 'earlyAccess';

/** Promotion state of a seller's own listing: of all that can be said, what matters most for selling it. */
export function getPromoState(
  { state, soldWithPromotion, purchasedItemPromos: promos }: PromotedListing,
  showEarlyAccess: boolean,
): PromoState | undefined {
  if (state === ListingState.Sold) return soldWithPromotion ? 'promotionSold' : 'sold';
  if (promos?.hasActiveSubscription) return 'subscription';
  if (promos?.isPromoted) return 'promoted';
  if (promos?.hasExpiredPromos) return 'expired';
  return showEarlyAccess ? 'earlyAccess' : undefined;
}
