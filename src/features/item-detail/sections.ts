import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { getItemDetails, getVehicleOptions, shouldShowVehicleHistoryForListing } from './itemFacts';
import { getStoreInfo } from './storeInfo';

interface Visit {
  isSignedIn: boolean;
  /** Whether the car can be paid for online. */
  hasVerifiedCheckout: boolean;
}

/** What follows the photos and the price, in this order, and which items have it. */
const sections = {
  Details: (listing) => getItemDetails(listing).length > 0,
  SellerProfile: ({ owner }) => Boolean(owner?.profile?.name),
  PurchaseProtection: ({ owner, fulfillmentDetails }) =>
    Boolean(owner?.profile?.sellerType && !owner.profile.isAutosDealer && fulfillmentDetails?.canShipToBuyer),
  StoreInfo: ({ owner }) => getStoreInfo(owner?.profile) !== undefined,
  VehicleHistory: shouldShowVehicleHistoryForListing,
  TypicalFeatures: ({ vehicleAttributes }) => getVehicleOptions(vehicleAttributes).length > 0,
  Description: ({ description }) => Boolean(description?.trim()),
  /** Verified checkout begins with a message to the seller. */
  AutosVerifiedCheckout: ({ isOwnItem, isRemoved, isSold }, { hasVerifiedCheckout }) =>
    hasVerifiedCheckout && !isOwnItem && !isRemoved && !isSold,
  SimilarItemsAlert: ({ isOwnItem, isRemoved }, { isSignedIn }) => isSignedIn && !isOwnItem && !isRemoved,
  AdLoadTrigger: () => true,
  Actions: ({ isOwnItem, isRemoved }) => !isOwnItem && !isRemoved,
  Ad: () => true,
  /** Dealers have no map: their address says more than the neighbourhood. */
  Map: ({ locationDetails, owner }) =>
    Boolean(
      Number(locationDetails?.latitude) &&
        Number(locationDetails?.longitude) &&
        !owner?.profile?.isAutosDealer,
    ),
} satisfies Record<string, (listing: ListingDetailFragment, visit: Visit) => boolean>;

export type ItemDetailSection = keyof typeof sections;

const order = Object.keys(sections) as ItemDetailSection[];

export const getItemDetailSections = (listing: ListingDetailFragment, visit: Visit) =>
  order.filter((section) => sections[section](listing, visit));
