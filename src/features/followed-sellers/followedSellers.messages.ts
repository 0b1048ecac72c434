import { defineMessages } from 'react-intl';

export const followedSellersMessages = defineMessages({
  title: {
    id: 'search-stack.followed-listings',
    defaultMessage: 'From people you follow',
    description: 'Title of the feed with the listings of the sellers whom the user follows',
  },
  emptyTitle: {
    id: 'merchant-feed.empty.title',
    defaultMessage: 'Nothing for sale right now',
    description: 'In place of the listings of followed sellers when there are none',
  },
  emptySubtitle: {
    id: 'merchant-feed.empty.subtitle',
    defaultMessage: 'When someone you follow posts an item, you’ll find it here.',
    description: 'Below "Nothing for sale right now"',
  },
  emptyButton: {
    id: 'merchant-feed.empty.button-title',
    defaultMessage: 'Go back',
    description: 'Button below "Nothing for sale right now"',
  },
});
