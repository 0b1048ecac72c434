import { LandingPageScreen } from '@/features/home/landing/LandingPageScreen';
import { FadeStackAnimationOptions, firstScreenOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { CommunityRoute } from '@/navigation/routes/community';
import { CoreRoute } from '@/navigation/routes/core';
import { CouponsActionPath, CouponsRoute } from '@/navigation/routes/coupons';
import { JobsActionPath, JobsRoute } from '@/navigation/routes/jobs';
import { LocalEventsActionPath, LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsActionPath, LocalNewsRoute } from '@/navigation/routes/localNews';
import { RentalsActionPath, RentalsRoute } from '@/navigation/routes/rentals';
import {
  BrowseActionPath,
  BrowseRoute,
  DealsActionPath,
  DealsRoute,
  ItemFeedActionPath,
  ItemFeedRoute,
} from '@/navigation/routes/search';
import { ServicesActionPath, ServicesRoute } from '@/navigation/routes/services';
import { verticalAddresses } from '../verticals';

/** The screens of the Home tab. Its bar stays in sight below them, and a press on it leads back to the first. */
export const homeScreens: ScreenTable = {
  [BrowseRoute.LandingPage]: {
    signedOut: true,
    screen: LandingPageScreen,
    options: firstScreenOptions,
    address: { path: '', alias: [BrowseActionPath.Items], query: ['vertical', 'QUERY_SOURCE'] },
  },
  [CoreRoute.HomeTabNavigator]: {
    signedOut: true,
    load: () =>
      import('@/features/home/verticals/HomeTabNavigator').then((module) => module.HomeTabNavigator),
    address: { screens: verticalAddresses },
    isLikelyNext: true,
  },
  [CoreRoute.SearchSuggestionNavigator]: {
    signedOut: true,
    load: () =>
      import('@/features/search/SearchSuggestionTabNavigator').then(
        (module) => module.SearchSuggestionTabNavigator,
      ),
    options: FadeStackAnimationOptions,
    isLikelyNext: true,
  },
  [ItemFeedRoute.ItemsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/search/results/ItemsSearchFeedScreen').then(
        (module) => module.ItemsSearchFeedScreen,
      ),
    // Query parameters of any name may narrow the search.
    address: { path: ItemFeedActionPath.ItemsSearchFeed, query: 'any' },
    isLikelyNext: true,
  },
  [BrowseRoute.RecommendedItemsFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/recommended-items/RecommendedItemsFeedScreen').then(
        (module) => module.RecommendedItemsFeedScreen,
      ),
    // Query parameters say what is recommended.
    address: { path: BrowseActionPath.RecommendedItemsFeed, query: 'any' },
  },
  [DealsRoute.Deals]: {
    signedOut: true,
    load: () => import('@/features/deals/DealsTabNavigator').then((module) => module.DealsTabNavigator),
    address: {
      screens: {
        [DealsRoute.PriceDropDeals]: { path: DealsActionPath.PriceDropDeals },
        [DealsRoute.FreeDeals]: { path: DealsActionPath.FreeDeals },
        [DealsRoute.GoodDealsDeals]: { path: DealsActionPath.GoodDealsDeals },
      },
    },
  },
  [JobsRoute.JobsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/search/results/JobsSearchFeedScreen').then((module) => module.JobsSearchFeedScreen),
    address: { path: JobsActionPath.JobsSearchFeed, query: 'any' },
  },
  [ServicesRoute.ServicesSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/services/feed/ServicesFeedScreen').then((module) => module.ServicesFeedScreen),
    address: { path: ServicesActionPath.ServicesSearchFeed, query: ['q'] },
  },
  [RentalsRoute.RentalsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/rentals/feed/RentalsSearchFeedScreen').then(
        (module) => module.RentalsSearchFeedScreen,
      ),
    // Query parameters of any name may narrow the search.
    address: { path: RentalsActionPath.RentalsSearchFeed, query: 'any' },
  },
  [CouponsRoute.CouponsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/coupons/search/CouponsSearchFeedScreen').then(
        (module) => module.CouponsSearchFeedScreen,
      ),
    address: { path: CouponsActionPath.CouponsSearchFeed, query: ['q'] },
  },
  [LocalEventsRoute.LocalEventsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/local-events/search/LocalEventsSearchFeedScreen').then(
        (module) => module.LocalEventsSearchFeedScreen,
      ),
    // Query parameters of any name may narrow the search.
    address: { path: LocalEventsActionPath.LocalEventsSearchFeed, query: 'any' },
  },
  [CommunityRoute.CommunitySearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/community/search/CommunitySearchFeedScreen').then(
        (module) => module.CommunitySearchFeedScreen,
      ),
  },
  [LocalNewsRoute.LocalNewsSearchFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/local-news/LocalNewsSearchFeedScreen').then(
        (module) => module.LocalNewsSearchFeedScreen,
      ),
    address: { path: LocalNewsActionPath.LocalNewsSearchFeed, query: ['q'] },
  },
};
