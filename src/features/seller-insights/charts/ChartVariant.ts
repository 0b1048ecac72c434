import type { SellerInsightsDashboardQuery } from '@/graphql/generated/seller-insights';

export type SellerPerformance = NonNullable<SellerInsightsDashboardQuery['sellerPerformanceDashboard']>;

/** The charts of a seller, by the name that they are reported under. */
export const ChartVariant = {
  ListingsPosted: 'ListingsPosted',
  ListingViews: 'ListingViews',
  Conversations: 'Conversations',
  ListingsSold: 'ListingsSold',
} as const;
export type ChartVariant = (typeof ChartVariant)[keyof typeof ChartVariant];

/** Charts in the order shown, each with its part of the server's answer. */
export const chartSeries = {
  [ChartVariant.ListingsPosted]: 'listingsPosted',
  [ChartVariant.ListingViews]: 'listingViews',
  [ChartVariant.Conversations]: 'engagements',
  [ChartVariant.ListingsSold]: 'listingsSold',
} as const satisfies Record<ChartVariant, keyof SellerPerformance>;

export const chartVariants = Object.values(ChartVariant);
