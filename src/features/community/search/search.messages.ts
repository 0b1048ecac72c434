import { defineMessages } from 'react-intl';

export const searchMessages = defineMessages({
  inCommunity: {
    id: 'community.CommunitySearchFeedScreen.inCommunitySuffix',
    defaultMessage: 'in community',
    description: 'Stands after what somebody has searched for',
  },
  emptyTitle: {
    id: 'CommunitySearchFeed.EmptyState.title',
    defaultMessage: 'No results found',
    description: 'In place of the questions that a search would have found',
  },
  emptyDescription: {
    id: 'CommunitySearchFeed.EmptyState.description',
    defaultMessage: 'Try a different search or check back later — new posts are added all the time!',
    description: 'Below “No results found”',
  },
});
