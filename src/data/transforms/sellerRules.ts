import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

type Owner = NonNullable<ListingDetailFragment['owner']>;

/** Somebody who sells, as far as they are known. */
export type Seller = { profile?: Partial<NonNullable<Owner['profile']>> | null } | null | undefined;

export const isUserAutosDealer = (seller: Seller) => seller?.profile?.isAutosDealer ?? false;

export const isBusinessAccount = (seller: Seller) => seller?.profile?.isBusinessAccount ?? false;

/** A dealer who lends the money themselves. */
export const isUserSubPrimeDealer = (seller: Seller) => seller?.profile?.isSubPrimeDealer ?? false;

export const isUserCertaloVerified = (seller: Seller) => seller?.profile?.isCertaloVerified ?? false;

/** Only businesses are rated outside the marketplace. */
export const hasGoogleReviews = (seller: Seller) =>
  Boolean(seller?.profile?.reviews?.length) &&
  (isUserAutosDealer(seller) || isUserSubPrimeDealer(seller) || isBusinessAccount(seller));
