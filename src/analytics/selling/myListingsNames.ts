import { ownNames, type ValueOf } from '../ownNames';

export const MY_LISTINGS_DASHBOARD_UI_EVENT = 'selling_dashboard_ui_event';
export const SCREEN_VIEW = 'screenview';
export const LISTINGS_SEARCH_PERFORMED = 'listings_search_performed';
export const MARK_SOLD_UI_EVENT = 'item_marked_sold';

export const MyListingsEventNames = {
  SellingDashboardUIEvent: MY_LISTINGS_DASHBOARD_UI_EVENT,
  ScreenView: SCREEN_VIEW,
} as const;

export const MyListingsScreenName = ownNames(
  'MyListings',
  'MyListingsFilters',
  'SellingDashboard',
  'MyListingsInsights',
  'MyListingsInsightsAddBrand',
  'MyListingsInsightsAddImages',
  'MyListingInsightsPromote',
);

export const MyListingsScreenElement = ownNames(
  'Edit',
  'ListingsSearch',
  'MyListingsFilter',
  'AllFilters',
  'StatusFilter',
  'PostDateFilter',
  'Post',
  'ApplyFilters',
  'Close',
  'Listing',
  'MarkSold',
  'MarkSoldCancel',
  'SellFaster',
  'Share',
  'SellAnother',
  'Archive',
  'Unarchive',
  'ArchiveSwipe',
  'UnarchiveSwipe',
  'EditCancel',
  'EditSelectAll',
  'EditArchive',
  'EditUnarchive',
  'EmptyStatePost',
  'ResetFilters',
  'ResetFiltersEmptyState',
  'RateBuyer',
  'Ellipsis',
  'BusinessPromote',
  'BusinessRemovePromotion',
  'MarkAvailable',
);
export type MyListingsScreenElement = ValueOf<typeof MyListingsScreenElement>;

export const SellerPerformanceDashboardElementName = ownNames(
  'Insights',
  'InsightsTooltip',
  'EmptyStatePost',
  'ItemsPostedEmptyStatePost',
  'FilterCategory',
  'Tooltip',
);
