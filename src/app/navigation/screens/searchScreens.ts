import {
  BottomSheetModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import {
  BrowseRoute,
  FavoritesActionPath,
  FavoritesRoute,
  FeedActionPath,
  FeedRoute,
  FilterRoute,
  ImageSearchRoute,
} from '@/navigation/routes/search';

/** Filters, search by photo, and what people keep: items, lists, searches. */
export const searchScreens: ScreenTable = {
  [ImageSearchRoute.ImageSearch]: {
    signedOut: true,
    load: () =>
      import('@/features/search/image/ImageSearchScreen').then((module) => module.ImageSearchScreen),
    options: FullScreenModalOptions,
  },
  [FavoritesRoute.Favorites]: {
    load: () =>
      import('@/features/saves/FavoritesTabNavigator').then((module) => module.FavoritesTabNavigator),
    options: PushPopStackAnimationOptions,
  },
  [FavoritesRoute.SavedItems]: {
    load: () => import('@/features/saves/items/SavedItemsScreen').then((module) => module.SavedItemsScreen),
    options: PushPopStackAnimationOptions,
  },
  [FavoritesRoute.SavedSearches]: {
    load: () =>
      import('@/features/saves/searches/SavedSearchesScreen').then((module) => module.SavedSearchesScreen),
    address: { path: FavoritesActionPath.SavedSearches },
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SearchAlertFeed]: {
    load: () =>
      import('@/features/saves/feeds/SearchAlertFeedScreen').then((module) => module.SearchAlertFeedScreen),
    address: { path: FeedActionPath.SearchAlertFeed, query: 'any' },
    identifiedBy: ['aid'],
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SimilarItemsFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/saves/feeds/SimilarItemsFeedScreen').then((module) => module.SimilarItemsFeedScreen),
    identifiedBy: ['discussionId', 'listingId'],
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SimilarItemsAlertFeed]: {
    load: () =>
      import('@/features/saves/feeds/SimilarItemsAlertFeedScreen').then(
        (module) => module.SimilarItemsAlertFeedScreen,
      ),
    address: { path: FeedActionPath.SimilarItemsAlertFeed, query: 'any' },
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.FollowedSellers]: {
    load: () =>
      import('@/features/followed-sellers/FollowedSellersSearchScreen').then(
        (module) => module.FollowedSellersSearchScreen,
      ),
    address: { path: FeedActionPath.FollowedSellers, query: 'any' },
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ListingSavedListsModel]: {
    load: () =>
      import('@/features/saves/sheet/ListingSavedListsModalScreen').then(
        (module) => module.ListingSavedListsModalScreen,
      ),
    options: BottomSheetModalOptions,
  },
  [BrowseRoute.SavedLists]: {
    load: () =>
      import('@/features/saves/dashboard/SavedListsScreen').then((module) => module.SavedListsScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.SavedListings]: {
    load: () =>
      import('@/features/saves/items/SavedItemsScreen').then((module) => module.SavedListingsScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.CreateSavedListModel]: {
    load: () =>
      import('@/features/saves/sheet/CreateSavedListModalScreen').then(
        (module) => module.CreateSavedListModalScreen,
      ),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.CreateSavedListScreen]: {
    load: () =>
      import('@/features/saves/sheet/CreateSavedListScreen').then((module) => module.CreateSavedListScreen),
    options: BottomSheetModalOptions,
  },
  [FilterRoute.FiltersStack]: {
    signedOut: true,
    load: () => import('@/features/filters/FeedFilterNavigator').then((module) => module.FeedFilterNavigator),
    options: BottomSheetModalOptions,
    isLikelyNext: true,
  },
};
