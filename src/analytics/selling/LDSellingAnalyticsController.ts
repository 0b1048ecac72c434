import { LD_INSTANT_OFFER_EVENT } from '../eventNames';
import { ItemDetailType } from '../item-detail/itemDetailNames';
import { logEvent } from '../logEvent';
import { logFunnelEvent } from '../logFunnelEvent';
import { listingCategoryParams, type ReportedListing } from '../reportedListing';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  buildClickEventParams,
  buildUIEventParams,
} from '../uiEvent';
import { MyListingsScreenName } from './myListingsNames';
import {
  type ItemDashboardElementName,
  type MarkSoldEngagementType,
  SellingScreenName,
} from './sellingNames';

const { Button } = AnalyticsElementType;
const { Click, Show } = AnalyticsActionType;

/** A row of the seller's listings, with the marks that it wears. */
type Row = {
  itemId?: string;
  numViews?: number;
  numConversations?: number;
  isSold?: boolean;
  isPromoted?: boolean;
  isPromotedBySubscription?: boolean;
  isPromotionExpired?: boolean;
};

type Place = { elementType?: AnalyticsElementType; screenName?: string };

const trackRow =
  (actionType: AnalyticsActionType, unknownCount?: number) =>
  (
    elementName: string,
    row: Row,
    { elementType = Button, screenName = MyListingsScreenName.MyListings }: Place = {},
  ): void =>
    logEvent('selling_dashboard_ui_event', {
      ...buildUIEventParams(screenName, elementName, elementType, actionType),
      item_id: row.itemId,
      num_views: row.numViews ?? unknownCount,
      num_conversations: row.numConversations ?? unknownCount,
      soldPill: row.isSold ?? false,
      promoPill: row.isPromoted ?? false,
      vantaroPill: row.isPromotedBySubscription ?? false,
      promoExpiredPill: row.isPromotionExpired ?? false,
    });

const trackDashboard =
  (actionType: AnalyticsActionType) =>
  (
    elementName: ItemDashboardElementName,
    itemId: string | undefined,
    itemTitle: string | undefined,
    price: string | undefined,
    isSold = false,
    elementType: AnalyticsElementType = Button,
  ): void =>
    logEvent('item_dashboard_ui_event', {
      ...buildUIEventParams(SellingScreenName.ItemDashboard, elementName, elementType, actionType),
      item_id: itemId,
      item_title: itemTitle,
      price,
      soldPill: isSold,
    });

export const LDSellingAnalyticsController = {
  trackSellingUIEventShow: trackRow(Show, 0),
  trackSellingUIEventClick: trackRow(Click),

  trackSellingScreenUIEventClick: (
    elementName: string,
    elementType: AnalyticsElementType,
    screenName: string,
  ): void =>
    logEvent('selling_dashboard_ui_event', buildClickEventParams(screenName, elementName, elementType)),

  trackItemDashboardUIEventShow: trackDashboard(Show),
  trackItemDashboardUIEventClick: trackDashboard(Click),

  trackInstantOfferEvent: (
    actionType: AnalyticsActionType,
    elementName: string,
    elementType: AnalyticsElementType = Button,
    screenName: string = MyListingsScreenName.MyListings,
  ): void =>
    logEvent(LD_INSTANT_OFFER_EVENT, buildUIEventParams(screenName, elementName, elementType, actionType)),

  trackMarkSoldEvent: (
    listing: ReportedListing,
    engagementType: MarkSoldEngagementType,
    isFullPrice: boolean,
    originScreenName: string,
    offerPrice?: string | null,
    buyerId?: string | number | null,
  ): void => {
    const { buyItNowEnabled, shippingEnabled } = listing.fulfillmentDetails ?? {};
    logFunnelEvent('item_marked_sold', {
      item_id: listing.listingId || listing.id || '',
      listing_id: listing.listingId ?? '',
      buyer_id: buyerId ?? '',
      seller_id: listing.owner?.id?.toString(),
      seller_type: listing.owner?.profile?.isAutosDealer ? 'AutoDealer' : 'Consumer',
      fulfillment_options: shippingEnabled ? ItemDetailType.LocalAndShipping : ItemDetailType.LocalOnly,
      engagement_type: engagementType,
      full_price: isFullPrice,
      buy_now_enabled: String(buyItNowEnabled ?? false),
      offer_price: offerPrice ?? '',
      price: listing.price ?? '',
      ...listingCategoryParams(listing),
      firm_price: String(listing.isFirmOnPrice ?? false),
      is_shippable: String(shippingEnabled ?? false),
      location: listing.locationDetails?.locationName ?? '',
      photos_uploaded: listing.photos?.length ?? 0,
      origin_screen_name: originScreenName,
    });
  },
};
