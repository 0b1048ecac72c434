import { defineMessage, defineMessages } from 'react-intl';

export const passwordResetMessages = defineMessages({
  title: {
    id: 'auth.reset-password.title',
    defaultMessage: 'Reset password',
    description: 'Title of the screen for people who forgot their password',
  },
  note: {
    id: 'auth.reset-password.reset-password-note',
    defaultMessage: 'Enter your email address, and we’ll send you a link to choose a new password.',
    description: 'Stands above the e-mail field',
  },
  email: {
    id: 'auth.email-address',
    defaultMessage: 'Email address',
    description: 'Label of the e-mail field',
  },
  send: {
    id: 'auth.reset-password.send',
    defaultMessage: 'Send link',
    description: 'Button that sends the mail',
  },
  sentTitle: {
    id: 'auth.reset-password.dialog-title',
    defaultMessage: 'Check your email',
    description: 'Title of the dialog that follows',
  },
  resend: {
    id: 'auth.reset-password.resend',
    defaultMessage: 'Resend',
    description: 'Button of the dialog that sends the mail once more',
  },
});

export const sentMessage = defineMessage({
  id: 'auth.reset-password.dialog-content',
  defaultMessage:
    'If there is an account with this address, you’ll soon get a link to choose a new password.',
  description: 'Body of the dialog. It must not tell who has an account',
});
