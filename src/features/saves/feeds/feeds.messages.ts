import { defineMessage, defineMessages } from 'react-intl';

export const feedsMessages = {
  sourceImage: defineMessage<{ title: string }>({
    id: 'search.similarItemsHeader.sourceImage',
    defaultMessage: '{title} image',
    description: 'Screen reader name of the photo that leads to the item to which others are similar',
  }),
  ...defineMessages({
    manageLabel: {
      id: 'search.searchAlertFeedScreen.manageLabel',
      defaultMessage: 'Manage',
      description: 'Leads from the results of a search alert to all of them',
    },
    alertEmptyTitle: {
      id: 'search.searchAlertFeedScreen.emptyStateTitle',
      defaultMessage: 'The items we found\n are no longer available',
      description: 'Title in place of the results of a search alert',
    },
    alertEmptyDescription: {
      id: 'search.searchAlertFeedScreen.emptyStateDescription',
      defaultMessage: 'We will notify you when more items you are looking for are posted.',
      description: 'Text in place of the results of a search alert',
    },
    titlePrefix: {
      id: 'search.similarItemsHeader.titlePrefix',
      defaultMessage: 'Similar to',
      description: 'Stands before the title of an item: Similar to “Lamp”',
    },
    titleError: {
      id: 'search.similarItemsHeader.titleError',
      defaultMessage: 'Similar items',
      description: 'Heading above items like one that no longer exists',
    },
    sourceItem: {
      id: 'search.similarItemsHeader.sourceItem',
      defaultMessage: 'source item image',
      description: 'Screen reader name of the photo of an item without a title',
    },
    setAlert: {
      id: 'search.similarItemsHeader.setAlert',
      defaultMessage: 'Notify me about similar items',
      description: 'Screen reader name of the bell above items like another',
    },
    retry: {
      id: 'search.similarItemsFeedScreen.retry',
      defaultMessage: 'Retry',
      description: 'Loads again what could not be loaded',
    },
    emptyTitle: {
      id: 'search.similarItemsFeedScreen.emptyStateTitle',
      defaultMessage: 'No matching results',
      description: 'Title where no similar items were found',
    },
    emptyDescription: {
      id: 'search.similarItemsFeedScreen.emptyStateDescription',
      defaultMessage:
        'Unfortunately there are no similar listings in your area at the moment. New listings are posted frequently so be sure to check back soon.',
      description: 'Text where no similar items were found',
    },
    exploreMore: {
      id: 'search.similarItemsFeedScreen.exploreMore',
      defaultMessage: 'Explore more',
      description: 'Leads to a broader search',
    },
  }),
};
