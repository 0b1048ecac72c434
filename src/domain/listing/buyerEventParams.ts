import { ItemDetailType } from '@/analytics/item-detail/itemDetailNames';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import {
  canBuyListingNow,
  canShipListingToBuyer,
  isListingLocalPickupEnabled,
  isMerchantListing,
  type KnownListing,
} from '@/data/transforms/listingRules';
import { isUserAutosDealer } from '@/data/transforms/sellerRules';
import { UserSellerType } from '@/graphql/generated/schema';

/** Ids in events are reported as JSON, a missing one as "undefined". */
const print = (value: unknown) => String(JSON.stringify(value));

export const getSellerTypeForListing = (listing: KnownListing) =>
  isUserAutosDealer(listing?.owner) ? UserSellerType.AutoDealer : UserSellerType.Consumer;

export function getShippingType(
  isLocalPickupEnabled: boolean,
  canShipToBuyer: boolean,
  isMerchant: boolean,
): ItemDetailType {
  if (!isLocalPickupEnabled || isMerchant) return ItemDetailType.ShippingOnly;
  return canShipToBuyer ? ItemDetailType.LocalAndShipping : ItemDetailType.LocalOnly;
}

/** Item parameters of every event about a buyer's step. */
export function generateBaseBuyerEventParamsFromListing(
  listing: KnownListing,
  buyerId?: string | number,
  tileType?: string,
) {
  const category = listing?.listingCategory?.categoryV2;
  return {
    itemId: print(listing?.id),
    tileType: print(tileType),
    listingId: print(listing?.listingId),
    buyerId: print(buyerId),
    sellerId: print(listing?.owner?.id),
    sellerType: getSellerTypeForListing(listing),
    type: getShippingType(
      isListingLocalPickupEnabled(listing),
      canShipListingToBuyer(listing),
      isMerchantListing(listing),
    ),
    fullPrice: listing?.isFirmOnPrice === true,
    buynowEnabled: canBuyListingNow(listing),
    price: formatMoney(listing?.price, MoneyTrimType.NoDoubleZeros),
    categoryL1: print(category?.l1Id),
    categoryL2: print(category?.l2Id),
  };
}

export type BuyerEventBaseParams = ReturnType<typeof generateBaseBuyerEventParamsFromListing>;
