import { defineMessages } from 'react-intl';

export const postManagementMessages = defineMessages({
  title: {
    id: 'my-posts-management-screens.title',
    defaultMessage: 'My Listings',
    description: 'Heading of the tab with all that somebody has posted',
  },
  searchPlaceholder: {
    id: 'myPostsManagement.searchBox.placeholder',
    defaultMessage: 'Search by title',
    description: 'Stands in the empty search field above what somebody has posted',
  },
  searchNotAvailable: {
    id: 'myPostsManagement.searchBox.notAvailable',
    defaultMessage: 'Search coming soon!',
    description: 'Told when somebody presses search where there is none yet',
  },
  search: {
    id: 'MyPostsManagement.PostManagementSearchBarButton.search',
    defaultMessage: 'Search',
    description: 'Name of the button that opens a search field',
  },
  clear: {
    id: 'MyPostsManagement.PostManagementSearchBarButton.clear',
    defaultMessage: 'Clear',
    description: 'Name of the button that ends a search',
  },
  listingType: {
    id: 'my-listings.vertical-management.filter-title',
    defaultMessage: 'Listing type',
    description: 'Heading of the choice between things for sale, events and services',
  },
  forSale: {
    id: 'my-listings.vertical-management.for-sale',
    defaultMessage: 'For sale',
    description: 'Choice of the kind of posts: things for sale',
  },
  events: {
    id: 'my-listings.vertical-management.events',
    defaultMessage: 'Events',
    description: 'Choice of the kind of posts: local events',
  },
  services: {
    id: 'my-listings.vertical-management.services',
    defaultMessage: 'Services',
    description: 'Choice of the kind of posts: services',
  },
});
