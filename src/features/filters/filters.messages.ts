import { defineMessages } from 'react-intl';

export const filterSheetMessages = defineMessages({
  allFilters: {
    id: 'search-stack.filter',
    defaultMessage: 'Filters',
    description: 'Title of the list of all filters of a feed',
  },
  location: {
    id: 'feed-filters.filters',
    defaultMessage: 'Filters',
    description: 'Title of the page for the way of delivery, the place and the distance',
  },
  searchLocation: {
    id: 'feed-filters.searchLocation',
    defaultMessage: 'Search location',
    description: 'Row that shows around which place a feed looks, and leads to its choice',
  },
  apply: {
    id: 'feed-filters.apply',
    defaultMessage: 'Apply',
    description: 'Button that narrows the feed by what is chosen',
  },
  seeListings: {
    id: 'feed-filters.seeListings',
    defaultMessage: 'See listings',
    description: 'Button below all filters that narrows the feed by what is chosen and shows it',
  },
  categories: {
    id: 'filter.ListingCategoryFilterRow.title',
    defaultMessage: 'Categories',
    description: 'Row that shows the category of a feed, and leads to its choice',
  },
  allCategories: {
    id: 'filter.ListingCategoryFilterRow.allCategories',
    defaultMessage: 'All categories',
    description: 'Stands for the category of a feed that has none',
  },
  category: {
    id: 'filter.ListingCategorySelectionScreen.header',
    defaultMessage: 'Category',
    description: 'Title of the page on which people choose a category for a feed',
  },
});
