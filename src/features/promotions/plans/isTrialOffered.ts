import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';

/** Whether the subscription can be tried for free: all screens that sell it read this from the listing's own offer. */
export const isTrialOffered = (listing: Pick<SellingListingFragment, 'itemActions'> | undefined): boolean =>
  listing?.itemActions?.promoHierarchy?.[0]?.freeTrialAvailable === true;
