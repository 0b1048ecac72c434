import { defineMessages } from 'react-intl';

export const blockUnblockToastMessages = defineMessages({
  userBlocked: {
    id: 'report.useBlockUnblockToast.userBlockedMsg',
    defaultMessage: 'User blocked',
    description: 'Appears for a moment after somebody was blocked',
  },
  userUnblocked: {
    id: 'report.useBlockUnblockToast.userUnblockedMsg',
    defaultMessage: 'User unblocked',
    description: 'Appears for a moment after somebody was unblocked',
  },
  manage: {
    id: 'report.useBlockUnblockToast.manageBlocksBtn',
    defaultMessage: 'Manage',
    description: 'Beside "User blocked", leads to all who are blocked',
  },
});
