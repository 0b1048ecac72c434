import type { AdModuleFragment } from '@/graphql/generated/ads';

/** Where ads may stand. The last three are also the render locations of ads that cover the screen. */
export const AdPlacementTypes = {
  AboveMapOnDetailPage: 'AboveMapOnDetailPage',
  BelowMapOnDetailPage: 'BelowMapOnDetailPage',
  FeedTile: 'FeedTile',
  AboveSellerProfileOnDetailPage: 'AboveSellerProfileOnDetailPage',
  BelowSellerProfileOnDetailPage: 'BelowSellerProfileOnDetailPage',
  SearchFilter: 'SearchFilter',
  InterstitialIDBB: 'ItemDetailBackButton',
  InterstitialDiscussionScreen: 'ItemDetailAsk',
  InterstitialMakeOffer: 'ItemDetailOffer',
} as const;

export type InterstitialLocation = (typeof AdPlacementTypes)[
  | 'InterstitialIDBB'
  | 'InterstitialDiscussionScreen'
  | 'InterstitialMakeOffer'];

export const DisplayAdTypes = { Interstitial: 'interstitial', Search: 'search', Banner: 'banner' } as const;

/** The format of a module whose ads are a list of offers. */
export const OFFERWALL = 'OFFERWALL';

/** Ads that stand together on a page. */
export type AdModule = Omit<AdModuleFragment, '__typename'>;
