import type { Listing } from '@/graphql/generated/schema';

/** What the ad server wants to know beyond the fields that it names. */
export function getAdModulesMetadata(
  originScreenName: string | undefined,
  listing: Partial<Listing> | undefined,
) {
  const origin = originScreenName ? [{ key: 'origin_screen_name', value: originScreenName }] : [];
  if (!listing) return origin;
  const { isAutosDealer, isBusinessAccount } = listing.owner?.profile ?? {};
  const photo = listing.photos?.[0];
  return [
    ...origin,
    { key: 'is_seller_auto_dealer_account', value: String(isAutosDealer ?? false) },
    { key: 'is_seller_business_account', value: String(isBusinessAccount ?? false) },
    { key: 'image_url', value: photo?.detailSquare?.url ?? photo?.detailFull?.url ?? '' },
  ];
}
