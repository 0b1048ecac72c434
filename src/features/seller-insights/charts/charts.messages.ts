import { defineMessage, defineMessages } from 'react-intl';

const header = 'Heading of a chart of the seller’s last 30 days';
const tooltip = 'Explains a chart of the seller’s last 30 days';
const emptyTitle = 'Stands in a chart without any numbers: heading of the advice below it';
const emptyDescription = 'Advice in a chart without any numbers';

export const chartTexts = defineMessages({
  ListingsPostedHeader: {
    id: 'sellerPerformance.ItemsPostedChart.header',
    defaultMessage: 'Items posted',
    description: header,
  },
  ListingsPostedTooltip: {
    id: 'sellerPerformance.ItemsPostedChart.tooltip',
    defaultMessage: 'This is the total number of listings you posted day by day within the last 30 days.',
    description: tooltip,
  },
  ListingsPostedEmptyTitle: {
    id: 'sellerPerformance.ItemsPostedChart.emptyStateTitle',
    defaultMessage: 'Tips on what to post',
    description: emptyTitle,
  },
  ListingsPostedEmptyDescription: {
    id: 'sellerPerformance.ItemsPostedChart.emptyStateDescription',
    defaultMessage: 'Not sure what to post? Try browsing local items for sale as inspiration.',
    description: emptyDescription,
  },
  ListingsSoldHeader: {
    id: 'sellerPerformance.ItemsSoldChart.header',
    defaultMessage: 'Items sold',
    description: header,
  },
  ListingsSoldTooltip: {
    id: 'sellerPerformance.ItemsSoldChart.tooltip',
    defaultMessage:
      'This is the total number of listings you marked as sold day by day within the last 30 days.',
    description: tooltip,
  },
  ListingsSoldEmptyTitle: {
    id: 'sellerPerformance.ItemsSoldChart.emptyStateTitle',
    defaultMessage: 'Tips to get more sales',
    description: emptyTitle,
  },
  ListingsSoldEmptyDescription: {
    id: 'sellerPerformance.ItemsSoldChart.emptyStateDescription',
    defaultMessage:
      "Make sure you reply promptly to all your inbox messages. If you haven't already, enable notifications and remember to mark your listings as sold when you make a sale.",
    description: emptyDescription,
  },
  ListingViewsHeader: {
    id: 'sellerPerformance.ItemsViewsChart.header',
    defaultMessage: 'Views',
    description: header,
  },
  ListingViewsTooltip: {
    id: 'sellerPerformance.ItemsViewsChart.tooltip',
    defaultMessage:
      'This is the total number of views your listings received day by day within the last 30 days.',
    description: tooltip,
  },
  ListingViewsEmptyTitle: {
    id: 'sellerPerformance.ItemsViewsChart.emptyStateTitle',
    defaultMessage: 'Tips to get more views',
    description: emptyTitle,
  },
  ListingViewsEmptyDescription: {
    id: 'sellerPerformance.ItemsViewsChart.emptyStateDescription',
    defaultMessage:
      'Make your listings more discoverable by using an eye-catching cover photo, descriptive title, and adding additional details like brand, color, and description.',
    description: emptyDescription,
  },
  ConversationsHeader: {
    id: 'sellerPerformance.ItemsConversationsChart.header',
    defaultMessage: 'Conversations',
    description: header,
  },
  ConversationsTooltip: {
    id: 'sellerPerformance.ItemsConversationsChart.tooltip',
    defaultMessage:
      'This is the total number of new listing conversations day by day within the last 30 days.',
    description: tooltip,
  },
  ConversationsEmptyTitle: {
    id: 'sellerPerformance.ItemsConversationsChart.emptyStateTitle',
    defaultMessage: 'Tips to get more messages',
    description: emptyTitle,
  },
  ConversationsEmptyDescription: {
    id: 'sellerPerformance.ItemsConversationsChart.emptyStateDescription',
    defaultMessage:
      "If your listings are being viewed but buyers aren't messaging, consider adjusting the asking price, adding more photos, or providing more details like brand, color, and description.",
    description: emptyDescription,
  },
  post: {
    id: 'sellerPerformance.ItemsPostedChart.emptyStatePost',
    defaultMessage: 'Post',
    description: 'Button that begins a new post, where a seller has posted nothing lately',
  },
  noData: {
    id: 'sellerPerformance.emptyState.title',
    defaultMessage: 'Post something to see how it does',
    description: 'Stands in place of all charts while there is nothing to show',
  },
  day: {
    id: 'sellerPerformance.chart.day',
    defaultMessage: 'Day',
    description: 'Heading of a column with days, read by screen readers',
  },
  exampleChart: {
    id: 'sellerPerformance.emptyState.exampleChart',
    defaultMessage: 'an example',
    description: 'What a screen reader says that a merely decorative chart shows',
  },
});

export const pillCountMessage = defineMessage<{ numCategories: number }>({
  id: 'seller-performance.CategoryPillFilter.categoryHeading',
  defaultMessage: 'Categories {numCategories} total',
  description: 'Heading, for screen readers only, of the categories to which the charts can be narrowed',
});

export const pillNotesMessage = defineMessage({
  id: 'seller-performance.CategoryPillFilter.pillNotes',
  defaultMessage:
    'Select the individual category, to access the insights associated with that category. Only one category may be accessed at a time.',
  description: 'Tells screen readers what the categories beside each other are for',
});

export const selectedPillMessage = defineMessage<{ selectedPill: string }>({
  id: 'seller-performance.CategoryPillFilter.selectedPill',
  defaultMessage: 'Currently showing insights for {selectedPill}.',
  description:
    'What a screen reader says of the one category that the charts are about; a press shows all again',
});
