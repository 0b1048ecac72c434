import { route } from './route';

export const MyPostsRoute = { MyPostsTabNavigator: 'MyPostsTabNavigator' } as const;

export const MyListingsRoute = {
  MyListings: 'MyListings',
  SellerPerformanceDashboard: 'SellerPerformanceDashboard',
  SellerInsightsAddPhotos: 'SellerInsightsAddPhotos',
  SellerInsightsAddBrand: 'SellerInsightsAddBrand',
  SellerInsightsPromote: 'SellerInsightsPromote',
  UpdateListing: route<{ listingId: string }>('UpdateListing'),
} as const;

export const MyListingsActionPath = {
  MyListings: 'selling',
  UpdateListing: '/updatelisting/:listingId',
} as const;

export const MyEventsRoute = { MyEvents: 'MyEvents' } as const;

const promotedProducts = '/promoted-products';

export const PromotedProductsRoute = {
  PromotedProductsStack: 'PromotedProductsStack',
  PromotedProducts: promotedProducts,
  PromotedPopUp: '/info-popup',
  SellMoreSellFaster: `${promotedProducts}/sell-more-sell-faster`,
} as const;

const sell2xFasterStack = '/sell-2x-faster-stack';

export const PromotedSell2xFasterRoute = {
  Sell2xFasterStack: sell2xFasterStack,
  Subscriptions: `${sell2xFasterStack}/subscriptions`,
  DailySellFaster: `${sell2xFasterStack}/sell-faster-daily`,
} as const;
