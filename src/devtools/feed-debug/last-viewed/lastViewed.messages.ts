import { defineMessages } from 'react-intl';

export const lastViewedMessages = defineMessages({
  note: {
    id: 'FeedDebugMenu.LastViewedItems.note',
    defaultMessage: 'Note: ',
    description: 'Begins a warning about the listings that somebody has looked at',
  },
  warning: {
    id: 'FeedDebugMenu.LastViewedItems.warning',
    defaultMessage:
      'you can click on the listings below; however, they will still fire ItemViewed events which will impact your recommendations.',
    description: 'Warning about the listings that somebody has looked at',
  },
  listing: {
    id: 'FeedDebugMenu.LastViewedItems.listing',
    defaultMessage: 'Listing',
    description: 'One side of a switch: what is sold',
  },
  owner: {
    id: 'FeedDebugMenu.LastViewedItems.owner',
    defaultMessage: 'Owner',
    description: 'The other side of the switch: who sells it',
  },
  bought: {
    id: 'FeedDebugMenu.LastViewedItems.bought',
    defaultMessage: 'bought',
    description: 'After a number: how many things somebody has bought',
  },
  sold: {
    id: 'FeedDebugMenu.LastViewedItems.sold',
    defaultMessage: 'sold',
    description: 'After a number: how many things somebody has sold',
  },
  stars: {
    id: 'FeedDebugMenu.LastViewedItems.stars',
    defaultMessage: 'stars',
    description: 'After a number: how somebody has been rated',
  },
  reviews: {
    id: 'FeedDebugMenu.LastViewedItems.reviews',
    defaultMessage: 'reviews',
    description: 'After a number: how often somebody has been rated',
  },
  noActiveDate: {
    id: 'FeedDebugMenu.LastViewedItems.noActiveDate',
    defaultMessage: 'No active date',
    description: 'Nobody knows when somebody last used the app',
  },
  noResponseTime: {
    id: 'FeedDebugMenu.LastViewedItems.noResponseTime',
    defaultMessage: 'No response time',
    description: 'Nobody knows how fast somebody answers',
  },
});
