import { defineMessages } from 'react-intl';

export const shareItemMessages = defineMessages({
  shareItemMessage: {
    id: 'item-detail.hooks.useShareItem.shareItemMessage',
    defaultMessage: 'Check out this item on Lindora.',
    description: 'What somebody sends together with the address of an item',
  },
});
