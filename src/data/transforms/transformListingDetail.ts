import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import {
  canBuyListingNow,
  canShipListingToBuyer,
  doesSellerPayForShipping,
  estimatedDeliveryDatesForListing,
  fulfillmentTypeForListing,
  isListingInCarsAndTrucksCategory,
  isListingLocalPickupEnabled,
  isListingRemoved,
  isListingSold,
  isListingUnlisted,
  isMerchantListing,
  type KnownListing,
  sellerTypeForListing,
  shippingPriceForListing,
} from './listingRules';
import {
  hasGoogleReviews,
  isBusinessAccount,
  isUserAutosDealer,
  isUserCertaloVerified,
  isUserSubPrimeDealer,
} from './sellerRules';

/** What follows from an item's record: how it stands, who sells it, and how it can be bought and delivered. */
export const computedValuesForListing = (listing: KnownListing) => ({
  isRemoved: isListingRemoved(listing) ?? false,
  isSold: isListingSold(listing),
  isUnlisted: isListingUnlisted(listing),
  hasGoogleReviews: hasGoogleReviews(listing?.owner),
  isAutosDealer: isUserAutosDealer(listing?.owner),
  isBusinessAccount: isBusinessAccount(listing?.owner),
  isSubPrimeDealer: isUserSubPrimeDealer(listing?.owner),
  isCertaloVerified: isUserCertaloVerified(listing?.owner),
  isAutosListing: isListingInCarsAndTrucksCategory(listing),
  isMerchantListing: isMerchantListing(listing),
  buyNowEnabled: canBuyListingNow(listing),
  canShipToBuyer: canShipListingToBuyer(listing),
  estimatedDeliveryDate: estimatedDeliveryDatesForListing(listing),
  localPickupEnabled: isListingLocalPickupEnabled(listing),
  sellerPaysShipping: doesSellerPayForShipping(listing),
  shippingPrice: shippingPriceForListing(listing),
  fulfillmentType: fulfillmentTypeForListing(listing),
  sellerType: sellerTypeForListing(listing),
});

export type ListingView = ListingDetailFragment & ReturnType<typeof computedValuesForListing>;

/** The record with what follows from it, which also replaces what the server says under the same name. */
export const transformListingDetail = (
  listing: ListingDetailFragment | null | undefined,
): ListingView | undefined => (listing ? { ...listing, ...computedValuesForListing(listing) } : undefined);
