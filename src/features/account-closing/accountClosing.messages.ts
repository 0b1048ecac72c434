import { defineMessage, defineMessages } from 'react-intl';

export const accountClosingMessages = defineMessages({
  title: {
    id: 'account-settings.AccountDeactivationDeletionScreen.title',
    defaultMessage: 'Account Deactivation / Deletion',
    description: 'Title of the steps that lead to a closed account',
  },
  reason: {
    id: 'account-settings.AccountDeactivationDeletionFormContent.reason',
    defaultMessage: 'Reason for deactivation / deletion',
    description: 'Above the list of reasons for leaving, and later above the chosen one',
  },
  selectReason: {
    id: 'account-settings.AccountDeactivationDeletionFormContent.label',
    defaultMessage: 'Select a reason',
    description: 'Stands in the closed list until a reason is chosen',
  },
  tellUsMore: {
    id: 'account-settings.AccountDeactivationDeletionFormContent.tellUsMore',
    defaultMessage: 'Tell us more',
    description: 'Field for what people add to their reason for leaving',
  },
  next: {
    id: 'account-settings.AccountDeactivationDeletionFormContent.next',
    defaultMessage: 'Next',
    description: 'Button that leads to the next step of closing an account',
  },
  deactivateAccount: {
    id: 'account-settings.AccountDeactivationDeletionContent.deactivateAccount',
    defaultMessage: 'Deactivate account',
    description: 'The first of two ways to close an account',
  },
  deactivateAccountMsg: {
    id: 'account-settings.AccountDeactivationDeletionContent.deactivateAccountMsg',
    defaultMessage:
      'Deactivate your account when you want it placed into a temporary, inactive status. Your account and listings will not be shown. Your history and ratings will be saved, and you can reactivate it when you wish.',
    description: 'Explains "Deactivate account"',
  },
  deleteAccount: {
    id: 'account-settings.AccountDeactivationDeletionContent.deleteAccount',
    defaultMessage: 'Delete account',
    description: 'The second of two ways to close an account',
  },
  deleteAccountMsg: {
    id: 'account-settings.AccountDeactivationDeletionContent.deleteAccountMsg',
    defaultMessage:
      'Delete your account when you want to permanently remove it from Lindora. This permanently deletes your account and all personal information from Lindora. Your request is placed in the deletion queue. This cannot be undone.',
    description: 'Explains "Delete account"',
  },
  lostAnswer: {
    id: 'account-settings.AccountDeactivationScreen.lostAnswer',
    defaultMessage:
      'The connection was lost. Your account may be closed already: please try again to make sure.',
    description: 'The request to close the account was sent, but never answered',
  },
  logoutErrorMsg: {
    id: 'account-settings.AccountDeactivationScreen.logoutErrorMsg',
    defaultMessage: 'Something went wrong when logging out. Please try again.',
    description: 'The account is closed, but the person is still logged in',
  },
});

export const joinedMessage = defineMessage<{ joinedDate: string }>({
  id: 'account-settings.ProfileCardInfo.joined',
  defaultMessage: 'Joined {joinedDate}',
  description: 'When somebody opened their account: "Joined Jan 2019"',
});
