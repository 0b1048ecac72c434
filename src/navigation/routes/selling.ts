import { route } from './route';

export const MyPostsRoute = { MyPostsTabNavigator: 'MyPostsTabNavigator' } as const;

/** Where the client's cache holds the insights, of which each screen shows a part. */
type InsightParams = { dataCacheId: string };

export const MyListingsRoute = {
  MyListings: 'MyListings',
  SellerPerformanceDashboard: 'SellerPerformanceDashboard',
  SellerInsightsAddPhotos: route<InsightParams>('SellerInsightsAddPhotos'),
  SellerInsightsAddBrand: route<InsightParams>('SellerInsightsAddBrand'),
  SellerInsightsPromote: route<InsightParams>('SellerInsightsPromote'),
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

/** Post flow that begins with the camera. The last two screens stand in its sheet. */
export const PostflowPhoenixRoute = {
  PhoenixPostFlow: 'PhoenixPostFlow',
  PostFlowItemForm: 'PostFlowItemForm',
  PostFlowPaywall: 'PostFlowPaywall',
} as const;
