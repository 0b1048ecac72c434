import { defineMessages } from 'react-intl';

export const deletionMessages = defineMessages({
  title: {
    id: 'account-settings.AccountDeletionScreen.title',
    defaultMessage: 'Account deletion',
    description: 'Title and heading of the last step before an account is deleted',
  },
  body1: {
    id: 'account-settings.AccountDeletion.body1',
    defaultMessage:
      'This permanently deletes your account and all personal information from Lindora and any third-party service providers your information has been shared with. This action cannot be undone.',
    description: 'What the deletion of an account means',
  },
  body2: {
    id: 'account-settings.AccountDeletion.body2',
    defaultMessage:
      'Deleting your account will not stop any of your recurring subscriptions. You will need to cancel your subscriptions from your app store account. To learn more',
    description: 'What the deletion of an account means; the link "click here" follows',
  },
  link: {
    id: 'account-settings.AccountDeletion.link',
    defaultMessage: 'click here',
    description: 'Link to the help centre, at the end of a sentence',
  },
  body3: {
    id: 'account-settings.AccountDeletion.body3',
    defaultMessage: 'If you don’t want to permanently delete your account, deactivate it instead.',
    description: 'Another way than the deletion',
  },
  deletionButtonLabel: {
    id: 'account-settings.AccountDeletionScreen.deletionButtonLabel',
    defaultMessage: 'Begin deletion',
    description: 'Button that deletes the account',
  },
  deactivateButtonLabel: {
    id: 'account-settings.AccountDeletionScreen.deactivateButtonLabel',
    defaultMessage: 'Deactivate instead',
    description: 'Button that leads to the deactivation',
  },
  deletionErrorMsg: {
    id: 'account-settings.AccountDeletionScreen.deactivateErrorMsg',
    defaultMessage: 'There has been an error when deleting your account. Please try again.',
    description: 'The account is still open',
  },
  deleted: {
    id: 'account-settings.deletedAccountScreen.title',
    defaultMessage: 'Your account will be deleted',
    description: 'Heading once the deletion has begun',
  },
  deletedText: {
    id: 'account-settings.deletedAccountScreen.text',
    defaultMessage: 'A confirmation email has been sent to the address associated with your account.',
    description: 'Below "Your account will be deleted"',
  },
});
