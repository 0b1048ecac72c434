import { defineMessages } from 'react-intl';

export const identityMessages = defineMessages({
  verifyYourAccount: {
    id: 'auth.multi-factor.verify-your-account',
    defaultMessage: 'Verify your account',
    description: 'Title of screens that ask for a code',
  },
  gotIt: {
    id: 'auth.reset-password.got-it',
    defaultMessage: 'Got it',
    description: 'Closes the dialog that says that a mail was sent',
  },
});
