import { defineMessages } from 'react-intl';

export const verifyEmailMessages = defineMessages({
  title: {
    id: 'account-stack.verify-email.title',
    defaultMessage: 'Verify email',
    description: 'Title of the screen while the address of the account isn’t confirmed',
  },
  editEmailTitle: {
    id: 'screen.verifyEmail.editEmailTitle',
    defaultMessage: 'Edit Email',
    description: 'Title of the screen for people whose address is confirmed',
  },
  subheader: {
    id: 'account-stack.verify-email.subheader',
    defaultMessage: 'We’ll send you an email with a link. Open it to confirm your address.',
    description: 'Stands above the e-mail field',
  },
  emailAddress: {
    id: 'account-stack.verify-email.email-address',
    defaultMessage: 'Email address',
    description: 'Label of the e-mail field',
  },
  send: {
    id: 'account-stack.verify-email.button',
    defaultMessage: 'Send confirmation',
    description: 'Button that sends the mail',
  },
  emailUnchanged: {
    id: 'screen.verifyEmail.emailUnchanged',
    defaultMessage: 'This email is already verified for this account.',
    description: 'Under the field when a confirmed address was sent as it was',
  },
  confirmationSentTitle: {
    id: 'account-stack.verify-email.confirmation-sent-title',
    defaultMessage: 'Confirmation sent',
    description: 'Title of the dialog once the mail was sent',
  },
  confirmationSentBody: {
    id: 'account-stack.verify-email.confirmation-sent-body',
    defaultMessage: 'Check your email, and open the link in it to confirm your address.',
    description:
      'Body of the dialog once the mail was sent. The address counts only when the link was opened',
  },
  cannotChangeEmailTitle: {
    id: 'screen.verifyEmail.cannotChangeEmailTitle',
    defaultMessage: 'Verification required',
    description: 'Title of the dialog for people who change an address that they never confirmed',
  },
  cannotChangeEmailBody: {
    id: 'screen.verifyEmail.cannotChangeEmailBody',
    defaultMessage:
      "You must verify your current email before editing it. We need to verify it's you to help keep Lindora safe.",
    description: 'Body of the same dialog',
  },
  cannotChangeEmailAffirm: {
    id: 'screen.verifyEmail.cannotChangeEmailAffirm',
    defaultMessage: 'Verify',
    description: 'Button of the same dialog that sends a mail to the current address',
  },
  cannotChangeEmailReject: {
    id: 'screen.verifyEmail.cannotChangeEmailReject',
    defaultMessage: 'No thanks',
    description: 'Button of the same dialog that leaves everything as it is',
  },
});
