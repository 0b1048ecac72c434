import { defineMessages } from 'react-intl';

export const deactivationMessages = defineMessages({
  title: {
    id: 'account-settings.AccountDeactivationScreen.title',
    defaultMessage: 'Account Deactivation',
    description: 'Title of the last step before an account is deactivated',
  },
  confirm: {
    id: 'account-settings.AccountDeactivationScreen.confirm',
    defaultMessage: 'Confirm account deactivation',
    description: 'Heading above what a deactivated account means',
  },
  profileListingsText: {
    id: 'account-settings.AccountDeactivationScreen.profileListingsText',
    defaultMessage: 'Your profile and listings no longer appear in the feed',
    description: 'What a deactivated account means',
  },
  messagesText: {
    id: 'account-settings.AccountDeactivationScreen.messagesText',
    defaultMessage: 'You cannot send or receive new messages from other users',
    description: 'What a deactivated account means',
  },
  subscriptionsText: {
    id: 'account-settings.AccountDeactivationScreen.subscriptionsText',
    defaultMessage:
      'Deactivating your account will not stop any of your recurring subscriptions. You will need to cancel your subscriptions from your app store account. To learn more ',
    description: 'What a deactivated account means; the link "click here." follows',
  },
  clickHereText: {
    id: 'account-settings.AccountDeactivationScreen.clickHereText',
    defaultMessage: 'click here.',
    description: 'Link to the help centre, at the end of a sentence',
  },
  reactivateAccountText: {
    id: 'account-settings.AccountDeactivationScreen.reactivateAccountText',
    defaultMessage: 'You can reactivate your account at any time by logging in to Lindora',
    description: 'What a deactivated account means',
  },
  deactivateAccount: {
    id: 'account-settings.AccountDeactivationScreen.deactivateAccount',
    defaultMessage: 'Deactivate account',
    description: 'Button that deactivates the account',
  },
  deactivateErrorMsg: {
    id: 'account-settings.AccountDeactivationScreen.deactivateErrorMsg',
    defaultMessage: 'Something went wrong while deactivating. Please try again.',
    description: 'The account is still open',
  },
  deactivated: {
    id: 'account-settings.AccountDeactivatedScreen.deactivated',
    defaultMessage: 'Your Account has been deactivated',
    description: 'Heading once the account is deactivated',
  },
  deactivatedText: {
    id: 'account-settings.AccountDeactivatedScreen.text',
    defaultMessage:
      'You can reactivate your account by tapping the button below or by logging back into your Lindora account at any time.',
    description: 'How to open a deactivated account again',
  },
  reactivateAccount: {
    id: 'account-settings.AccountDeactivatedScreen.reactivateAccount',
    defaultMessage: 'Reactivate account',
    description: 'Button that leads to the log-in',
  },
});
