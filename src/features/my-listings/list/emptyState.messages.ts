import { defineMessages } from 'react-intl';

export const emptyStateMessages = defineMessages({
  filteredTitle: {
    id: 'myListings.MyListingEmptyState.filteredEmptyTitle',
    defaultMessage: 'Zero results',
    description: 'Heading where none of the seller’s listings match the search and filters',
  },
  filteredDescription: {
    id: 'myListings.MyListingEmptyState.filteredEmptyDescription',
    defaultMessage:
      'There are no listings matching your filter criteria. Please modify your search and/or filters.',
    description: 'Stands where none of the seller’s listings match the search and filters',
  },
  resetFilters: {
    id: 'myListings.MyListingEmptyState.resetFilters',
    defaultMessage: 'Reset filters',
    description: 'Button that takes back search and filters of the seller’s listings',
  },
  archiveTitle: {
    id: 'myListings.MyListingEmptyState.archiveEmptyStateTitle',
    defaultMessage: 'No archived listings',
    description: 'Heading of an empty archive',
  },
  archiveDescription: {
    id: 'myListings.MyListingEmptyState.archiveEmptyStateDescription',
    defaultMessage:
      "You currently have no archived listings. Once you archive something you'll be able to manage it here.",
    description: 'Stands in an empty archive',
  },
  activeTitle: {
    id: 'myListings.MyListingEmptyState.activeEmptyStateTitle',
    defaultMessage: 'No active listings',
    description: 'Heading for sellers who sell nothing now',
  },
  activeDescription: {
    id: 'myListings.MyListingEmptyState.activeEmptyStateDescription',
    defaultMessage:
      "You currently have no active listings. Once you post something you'll be able to manage it here.",
    description: 'For sellers who sell nothing now',
  },
  post: {
    id: 'myListings.MyListingEmptyState.postEmptyStateButton',
    defaultMessage: 'Post',
    description: 'Button that lets somebody sell something',
  },
  retry: {
    id: 'my-listings.MyListingsList.ErrorState.Action',
    defaultMessage: 'Retry',
    description: 'Button that loads the seller’s listings again',
  },
});
