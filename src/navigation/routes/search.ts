import type { ApolloCache } from '@apollo/client';
import type { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { route } from './route';

export const BrowseRoute = {
  Items: 'Items',
  RecommendedItemsFeed: '/recommended-items-feed-screen',
  /** The lists on a page of their own, as in older versions; people find them in the tab of `FavoritesRoute`. */
  SavedLists: '/saved-lists',
  LandingPage: 'HomeLanding',
} as const;

export const BrowseActionPath = {
  Items: 'home',
  RecommendedItemsFeed: 'recommended-items',
} as const;

export const ItemFeedRoute = { ItemsSearchFeed: 'ItemsSearchFeed' } as const;

export const ItemFeedActionPath = { ItemsSearchFeed: 'itemfeed' } as const;

export const FeedRoute = {
  AllCategories: '/all-categories',
  HomeFeedSearchSuggestion: '/search-suggestion',
  SearchSuggestion: '/feed-search-suggestion-screen',
  /** The name under which the search results report themselves; as a path it opens a search, like "search". */
  SearchFeed: '/search-feed-screen',
  SearchAlertFeed: '/search-alert-feed-screen',
  SimilarItemsFeed: '/similar-items-feed-screen',
  SimilarItemsAlertFeed: 'SimilarItemsAlertFeed',
  /** Feed of followed sellers; `include_banner: "true"` puts a heading above the listings. */
  FollowedSellers: route<{ include_banner?: string }>('/followed-sellers-feed-screen'),
} as const;

export const FeedActionPath = {
  SearchFeed: 'search',
  SearchAlertFeed: 'search/savedsearches/:aid/:vertical?',
  SimilarItemsAlertFeed: 'saved-item-alert/:listingId/:alertId',
  FollowedSellers: 'following/listings',
} as const;

export const FilterRoute = {
  FiltersStack: '/filters-stack',
  AllFilters: '/filters-stack/all-filters',
  SingleFilter: '/filters-stack/single-filter',
  FiltersLocation: '/filters-stack/filters-location',
  LocationPicker: '/filters-stack/location-picker',
  AddProfileLocation: '/filters-stack/add-profile-location',
  ListingCategorySelection: '/filters-stack/category-selection',
} as const;

export const ImageSearchRoute = { ImageSearch: 'ImageSearch' } as const;

export const DealsRoute = {
  Deals: 'Deals',
  PriceDropDeals: 'PriceDropDeals',
  FreeDeals: 'FreeDeals',
  GoodDealsDeals: 'GoodDealsDeals',
} as const;

export const DealsActionPath = {
  PriceDropDeals: 'deals/price-drops',
  FreeDeals: 'deals/free',
  GoodDealsDeals: 'deals/good-deals',
} as const;

/** A list of saved items as the screens show it. */
export interface SavedListItem {
  id: string;
  name: string;
  itemCount: number;
  imageUrl: string;
  /** Quick-save list, which everybody has from the start. */
  isQuickSave: boolean;
}

/** The form that names a list of saved items. */
export interface SavedListForm {
  logButtonEvent: (typeof LDAnalyticsSavedItems)['logSavedToListButtonEvent'];
  logDialogEvent: (typeof LDAnalyticsSavedItems)['logSavedToListDialogEvent'];
  /** The list to rename; without it a new one is made. */
  savedListId?: string;
  savedListName?: string;
  /** Told of the saved name. The form stays until this has settled. */
  onListUpdated?: (name: string) => void | Promise<void>;
}

export const FavoritesRoute = {
  Favorites: 'Favorites',
  SavedSearches: route<{
    /** Tells a feed of one search alert that the alert has been deleted, by way of the cache. */
    createExternalCacheUpdater?: (alertId: string) => ((cache: ApolloCache) => void) | undefined;
  }>('SavedSearches'),
  /** The tab with all saved lists. */
  SavedLists: 'SavedLists',
  SavedItems: route<{ list: SavedListItem }>('SavedItems'),
} as const;

export const FavoritesActionPath = { SavedSearches: 'manage/searchalerts' } as const;
