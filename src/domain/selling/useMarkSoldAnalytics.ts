import { ItemDetailType } from '@/analytics/item-detail/itemDetailNames';
import { logEvent } from '@/analytics/logEvent';
import { MARK_SOLD_UI_EVENT } from '@/analytics/selling/myListingsNames';
import { MarkSoldEngagementType } from '@/analytics/selling/sellingNames';
import type { MyListingFragment } from '@/graphql/generated/my-listings';
import { UserSellerType } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';

type SoldListing = Pick<
  MyListingFragment,
  | 'id'
  | 'listingId'
  | 'price'
  | 'isFirmOnPrice'
  | 'owner'
  | 'listingCategory'
  | 'locationDetails'
  | 'fulfillmentDetails'
> & { photos: readonly unknown[] | null };

function trackMarkSoldEvent({ owner, fulfillmentDetails, ...listing }: SoldListing) {
  const category = listing.listingCategory?.categoryV2;
  const isShippable = fulfillmentDetails?.shippingEnabled === true;
  logEvent(MARK_SOLD_UI_EVENT, {
    item_id: listing.id ?? '',
    listing_id: listing.listingId,
    seller_id: owner?.id ? String(owner.id) : '',
    seller_type: owner?.profile?.isAutosDealer ? UserSellerType.AutoDealer : UserSellerType.Consumer,
    fulfillment_options: isShippable ? ItemDetailType.LocalAndShipping : 'LocalOnly',
    engagement_type: MarkSoldEngagementType.Local,
    full_price: false,
    buy_now_enabled: String(fulfillmentDetails?.buyItNowEnabled === true),
    price: listing.price ?? '',
    category_id_L1: category?.l1Id ?? '',
    category_id_L2: category?.l2Id ?? '',
    category_id_L3: category?.l3Id ?? '',
    firm_price: String(listing.isFirmOnPrice === true),
    is_shippable: String(isShippable),
    location: listing.locationDetails?.locationName ?? '',
    photos_uploaded: listing.photos?.length ?? 0,
    origin_screen_name: navigationRef.getCurrentRoute()?.name,
  });
}

const operations = { trackMarkSoldEvent };

/** Analytics for sellers who say that they have sold something. */
export const useMarkSoldAnalytics = () => operations;
