import { defineMessages } from 'react-intl';

export const askCommunityMessages = defineMessages({
  title: {
    id: 'community.askCommunityItemDetailWidget.title',
    defaultMessage: 'Get a second opinion',
    description: 'Over the photos of an item; leads to a question to the neighbors',
  },
  button: {
    id: 'community.askCommunityItemDetailWidget.button',
    defaultMessage: 'See what others say',
    description: 'Beside “Get a second opinion”',
  },
});
