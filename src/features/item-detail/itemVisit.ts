import { format } from 'date-fns';
import { getImpressionIdFromModule } from '@/analytics/getImpressionIdFromModule';
import type { ItemDetailParams } from '@/domain/listing/useItemDetailNavigation';
import type { ItemViewedMutationVariables } from '@/graphql/generated/item-viewed';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { type DeviceLocationInput, SellerType, UserSellerType } from '@/graphql/generated/schema';
import { getVersion } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import { randomUUID } from '@/platform/device/random';

/** User id of everybody who isn't signed in. */
const UNAUTHENTICATED_USER_ID = '0';

/** Seller types that the server tells apart: only these two. */
const sellerTypes: Partial<Record<UserSellerType, SellerType>> = {
  [UserSellerType.AutoDealer]: SellerType.Dealer,
  [UserSellerType.Consumer]: SellerType.PrivateParty,
};

export interface ItemVisit {
  listing: ListingDetailFragment;
  /** Parameters of the item's page, which tell how people got there. */
  params: Partial<ItemDetailParams>;
  viewerId?: string;
}

/** What the events about a visit have in common. */
export const describeVisit = ({ listing, params, viewerId = UNAUTHENTICATED_USER_ID }: ItemVisit) => ({
  listingId: listing.listingId,
  buyerId: viewerId,
  sellerId: String(listing.owner?.id ?? ''),
  sellerType: listing.owner?.profile?.sellerType,
  type: listing.fulfillmentDetails?.shippingType,
  price: listing.price,
  categoryL1: listing.listingCategory?.categoryV2?.l1Name,
  categoryL2: listing.listingCategory?.categoryV2?.l2Name,
  originScreenName: params.originScreenName,
  originTileType: params.originTileType,
  originTileId: params.originTileId,
  feedTilePosition: params.feedTilePosition,
  searchId: params.searchId,
  moduleId: params.moduleId,
  impressionId: getImpressionIdFromModule(params),
});

const numberOrNull = (text: string | null | undefined) => (text ? Number.parseInt(text, 10) : null);

interface Viewer {
  deviceId?: string;
  deviceLocation?: DeviceLocationInput;
}

/** What the server learns of a visit, for its recommendations. */
export function getItemViewedVariables(
  { listing, params, viewerId: userId = UNAUTHENTICATED_USER_ID }: ItemVisit,
  { deviceId, deviceLocation }: Viewer,
): ItemViewedMutationVariables {
  const { fulfillmentDetails, locationDetails, owner, vehicleAttributes: vehicle } = listing;
  const now = new Date();
  const sellerType = owner?.profile?.sellerType;
  return {
    itemId: listing.id ?? '',
    listingId: listing.listingId,
    sellerId: String(owner?.id ?? ''),
    userId,
    header: {
      appVersion: getVersion(),
      deviceId,
      deviceLocation,
      origin: OS,
      timestamp: now.toISOString(),
      uniqueId: randomUUID(),
      userId,
    },
    // Local time ends in "Z" too: the server expects it.
    mobileHeader: { localTimestamp: format(now, "yyyy-MM-dd'T'HH:mm:ss.SSS'Z'") },
    origin: params.originScreenName,
    source: params.sourceEventId,
    tileType: params.tileType,
    tileLocation: params.feedTilePosition,
    moduleId: params.moduleId,
    moduleType: params.moduleType,
    categoryId: listing.listingCategory?.categoryV2?.id,
    sellerType: sellerType ? sellerTypes[sellerType] : undefined,
    shipping: {
      available: fulfillmentDetails?.canShipToBuyer ?? false,
      cost: fulfillmentDetails?.shippingPrice,
    },
    posting: {
      itemTitle: listing.title,
      itemPrice: Number(listing.price ?? 0),
      itemCondition: listing.condition,
      itemLocation: {
        latitude: Number(locationDetails?.latitude ?? 0),
        longitude: Number(locationDetails?.longitude ?? 0),
      },
      postingTimestamp: listing.postDate,
    },
    vehicle: {
      make: vehicle?.vehicleMake,
      model: vehicle?.vehicleModel,
      year: numberOrNull(vehicle?.vehicleYear),
      mileage: numberOrNull(vehicle?.vehicleMiles),
    },
  };
}
