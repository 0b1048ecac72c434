import { defineMessages } from 'react-intl';

export const verificationStatusMessages = defineMessages({
  disclaimer: {
    id: 'account.accountVerificationStatus.disclaimer',
    defaultMessage: 'This can be changed at any time in your account settings',
    description: 'Note below the verifications of the account',
  },
  verifying: {
    id: 'account.accountVerificationStatus.verifying',
    defaultMessage: 'Verifying...',
    description: 'Shown while the app looks whether a verification is done',
  },
  completedTitle: {
    id: 'accountVerification.completed.title',
    defaultMessage: 'You did it!',
    description: 'Title once the account is verified in every way',
  },
  completedSubtitle: {
    id: 'accountVerification.completed.subtitle',
    defaultMessage: '100% verified',
    description: 'Below the photo of somebody whose account is verified in every way',
  },
  completedDescription: {
    id: 'accountVerification.completed.description',
    defaultMessage: 'Now go show off your amazing profile. Have fun buying and selling with Lindora.',
    description: 'Closing words once the account is verified in every way',
  },
  done: {
    id: 'accountVerification.completed.done',
    defaultMessage: 'Done',
    description: 'Button that closes the page',
  },
});
