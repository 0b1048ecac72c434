import { defineMessage, defineMessages } from 'react-intl';

export const dashboardMessages = defineMessages({
  listingPerformance: {
    id: 'my-listings.SellerPerformanceDashboardScreen.listingPerformance',
    defaultMessage: 'Listing Performance',
    description: 'Heading above the charts of a seller',
  },
  insightsTitle: {
    id: 'my-listings.SellerInsightsHeader.insightsTitle',
    defaultMessage: 'Insights',
    description: 'Heading of the page that tells sellers how to do better',
  },
  insightsSubtitle: {
    id: 'my-listings.SellerInsightsHeader.insightsSubtitle',
    defaultMessage: 'You can improve your listing’s performance with insights powered by marketplace data.',
    description: 'Explains the page that tells sellers how to do better',
  },
  retry: {
    id: 'my-listings.SellerPerformanceDashboardErrorState.retry',
    defaultMessage: 'Retry',
    description: 'Asks again for insights or charts that could not be loaded',
  },
});

const listTitle = 'Heading of a list of the seller’s listings, with how many are left to deal with';

export const addBrandTitle = defineMessage<{ count: number }>({
  id: 'SellerInsightsAddBrandScreen.title',
  defaultMessage: 'Add brand ({count})',
  description: listTitle,
});

export const addPhotosTitle = defineMessage<{ count: number }>({
  id: 'SellerInsightsAddPhotosScreen.title',
  defaultMessage: 'Add photos ({count})',
  description: listTitle,
});

export const promoteTitle = defineMessage<{ count: number }>({
  id: 'SellerInsightsPromoteScreen.title',
  defaultMessage: 'Promote ({count})',
  description: listTitle,
});
