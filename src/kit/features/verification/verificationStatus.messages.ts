import { defineMessages } from 'react-intl';

export const progressMessages = defineMessages({
  verificationComplete: {
    id: 'account.verificationStatus.verificationComplete',
    defaultMessage: 'Your profile is complete',
    description: 'Below the verifications of an account once all of them are done',
  },
  verificationIncomplete: {
    id: 'account.verificationStatus.verificationIncomplete',
    defaultMessage: 'Completing your profile builds trust on Lindora.',
    description: 'Below the verifications of an account while some are open',
  },
});

export const verificationCopies = defineMessages({
  phoneVerified: {
    id: 'account.verificationStatus.phoneVerified',
    defaultMessage: 'Phone verified!',
    description: 'Title after the phone number has been verified',
  },
  emailVerified: {
    id: 'account.verificationStatus.emailVerified',
    defaultMessage: 'Email verified!',
    description: 'Title after the email address has been verified',
  },
  emailPending: {
    id: 'account.verificationStatus.emailPending',
    defaultMessage: 'Email verification pending...',
    description: 'Title while the link in an email waits to be opened',
  },
  emailPendingDescription: {
    id: 'account.verificationStatus.emailPendingDescription',
    defaultMessage: 'Check your email and click on the link to verify.',
    description: 'What to do to verify the email address',
  },
  facebookVerified: {
    id: 'account.verificationStatus.facebookVerified',
    defaultMessage: 'Facebook connected!',
    description: 'Title after a Facebook account has been connected',
  },
  photoAdded: {
    id: 'account.verificationStatus.photoAdded',
    defaultMessage: 'Profile photo added!',
    description: 'Title after a profile photo has been added',
  },
  certaloVerified: {
    id: 'account.verificationStatus.certaloVerified',
    defaultMessage: 'Certalo verified!',
    description: 'Title after the Certalo programme has checked the identity',
  },
  certaloPending: {
    id: 'account.verificationStatus.certaloPending',
    defaultMessage: 'Certalo verification pending...',
    description: 'Title while the Certalo programme checks the identity',
  },
  certaloPendingDescription: {
    id: 'account.verificationStatus.certaloPendingDescription',
    defaultMessage:
      'Update: Certalo verification can take up to 24 hours. We’ll let you know when it’s complete.',
    description: 'How long the check of the identity takes',
  },
  verificationStatusDescription: {
    id: 'account.verificationStatus.verificationStatusDescription',
    defaultMessage: "Let's check another off the list:",
    description: 'Leads from the verification just done to the list of all',
  },
  defaultDescription: {
    id: 'account.verificationStatus.defaultDescription',
    defaultMessage: "Let's check another off the list:",
    description: 'Above the list of verifications when none has just been done',
  },
});
