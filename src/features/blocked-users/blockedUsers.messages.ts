import { defineMessages } from 'react-intl';

export const blockedUsersMessages = defineMessages({
  title: {
    id: 'account-settings.BlockedUsersScreen.title',
    defaultMessage: 'Blocked Users',
    description: 'Title of the list of people whom the user has blocked',
  },
  retry: {
    id: 'account-settings.BlockedUsersScreen.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads the list again after a failure',
  },
  block: {
    id: 'messages.BlockedUsersScreen.blockButtonTitle',
    defaultMessage: 'Block',
    description: 'Button beside somebody who was blocked until just now',
  },
  unblock: {
    id: 'messages.BlockedUsersScreen.unblockButtonTitle',
    defaultMessage: 'Unblock',
    description: 'Button beside somebody who is blocked',
  },
  emptyTitle: {
    id: 'account-settings.BlockedUsers.emptyStateTitle',
    defaultMessage: 'No blocked users',
    description: 'In place of the list while nobody is blocked',
  },
  emptyDescription: {
    id: 'account-settings.BlockedUsers.emptyStateDescription',
    defaultMessage: "When you block a user they'll appear here.",
    description: 'Below "No blocked users"',
  },
});
