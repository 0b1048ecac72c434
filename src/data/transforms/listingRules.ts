import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { ListingState, UserSellerType } from '@/graphql/generated/schema';
import { isListingSold as isSoldState } from './isListingSold';
import { isUserAutosDealer } from './sellerRules';

/** A listing that may be only partly known, or not at all: nothing is promised of it then. */
export type KnownListing = Partial<ListingDetailFragment> | null | undefined;

export enum ListingDetailFulfillmentType {
  ShippingOnly = 'ShippingOnly',
  LocalAndShipping = 'LocalAndShipping',
  LocalOnly = 'LocalOnly',
}

export const isListingRemoved = (listing: KnownListing) =>
  listing?.isRemoved || listing?.state === ListingState.Removed || listing?.state === ListingState.Deleted;

export const isListingSold = (listing: KnownListing) => listing?.isSold || isSoldState(listing?.state);

export const isListingUnlisted = (listing: KnownListing) =>
  listing?.isUnlisted || listing?.state === ListingState.Unlisted;

/** Whether a store sells the listing. Stores ship all that they sell. */
export const isMerchantListing = (listing: KnownListing) => listing?.isMerchantItem ?? false;

const isMerchantListingAvailable = (listing: KnownListing) =>
  isMerchantListing(listing) &&
  !isListingRemoved(listing) &&
  !isListingSold(listing) &&
  !isListingUnlisted(listing);

export const isListingInCarsAndTrucksCategory = (listing: KnownListing) =>
  isCarsAndTrucks(listing?.listingCategory?.categoryV2?.id);

/** Whether the buyer can pick the item up. Cars are always picked up. */
export const isListingLocalPickupEnabled = (listing: KnownListing) =>
  isListingInCarsAndTrucksCategory(listing) ||
  (!isMerchantListing(listing) && (listing?.fulfillmentDetails?.localPickupEnabled ?? false));

export const canShipListingToBuyer = (listing: KnownListing) =>
  isMerchantListing(listing) || (listing?.fulfillmentDetails?.canShipToBuyer ?? false);

/** Whether the listing can be bought without asking the seller first. */
export const canBuyListingNow = (listing: KnownListing) =>
  listing?.fulfillmentDetails?.buyItNowEnabled || isMerchantListingAvailable(listing);

/** Shipping price in dollars: 0 if the buyer pays nothing, absent for what isn't shipped. */
export function shippingPriceForListing(listing: KnownListing) {
  const price = listing?.fulfillmentDetails?.shippingPrice;
  return price ? Number(price) : undefined;
}

export const doesSellerPayForShipping = (listing: KnownListing) =>
  listing?.fulfillmentDetails?.sellerPaysShipping || shippingPriceForListing(listing) === 0;

export function estimatedDeliveryDatesForListing(listing: KnownListing) {
  const { estimatedDeliveryDateStart: start, estimatedDeliveryDateEnd: end } =
    listing?.fulfillmentDetails ?? {};
  return start && end ? { start, end } : undefined;
}

export function fulfillmentTypeForListing(listing: KnownListing) {
  if (!listing) return undefined;
  if (!isListingLocalPickupEnabled(listing)) return ListingDetailFulfillmentType.ShippingOnly;
  return canShipListingToBuyer(listing)
    ? ListingDetailFulfillmentType.LocalAndShipping
    : ListingDetailFulfillmentType.LocalOnly;
}

export const sellerTypeForListing = (listing: KnownListing) =>
  listing?.owner?.profile?.sellerType ??
  (isUserAutosDealer(listing?.owner) ? UserSellerType.AutoDealer : UserSellerType.Consumer);
