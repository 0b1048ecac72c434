import { defineMessage, defineMessages } from 'react-intl';

const figure = 'Stands below a number at the top of the seller’s listings';
const failure = 'Stands in place of the numbers at the top of the seller’s listings; a press tries again';

export const insightsBannerMessages = defineMessages({
  last30Days: {
    id: 'my-listings.SellerInsightsBanner.last30Days',
    defaultMessage: 'Last 30 days',
    description: 'The time that the numbers at the top of the seller’s listings are about',
  },
  insights: {
    id: 'my-listings.SellerInsightsBanner.insights',
    defaultMessage: 'Insights',
    description: 'Button that leads to how the seller’s listings did, and how they could do better',
  },
  posts: { id: 'my-listings.SellerInsightsBanner.posts', defaultMessage: 'Posts', description: figure },
  views: { id: 'my-listings.SellerInsightsBanner.views', defaultMessage: 'Views', description: figure },
  sold: { id: 'my-listings.SellerInsightsBanner.sold', defaultMessage: 'Sold', description: figure },
  unableToLoad: {
    id: 'my-listings.SellerInsightsBanner.unableToLoad',
    defaultMessage: 'Unable to load stats',
    description: failure,
  },
  tapToRetry: {
    id: 'my-listings.SellerInsightsBanner.tapToRetry',
    defaultMessage: 'Tap to retry',
    description: failure,
  },
});

export const insightsWithNumberMessage = defineMessage<{ count: string }>({
  id: 'my-listings.SellerInsightsBanner.insightsBtnWithNumber',
  defaultMessage: 'Insights ({count})',
  description: 'The same button, with how many listings could do better',
});

export const lastUpdatedMessage = defineMessage<{ date: string; time: string }>({
  id: 'my-listings.SellerInsightsBanner.tooltipText',
  defaultMessage: 'Last updated {date} at {time}',
  description: 'How old the numbers at the top of the seller’s listings are',
});

export const sellingInsightsMessage = defineMessage<{ count: number }>({
  id: 'my-listings.SellerInsightsBanner.sellingInsights',
  defaultMessage: 'You have {count} new\nselling {count, plural, one {insight} other {insights}}',
  description: 'Points once at the button that leads to the insights',
});
