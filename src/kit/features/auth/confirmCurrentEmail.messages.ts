import { defineMessage, defineMessages } from 'react-intl';

export const confirmCurrentEmailMessages = defineMessages({
  sendEmailTitle: {
    id: 'account.ConfirmCurrentEmailDialog.sendEmailTitle',
    defaultMessage: 'Verify your email',
    description: 'Heading of the dialog that offers to send an e-mail with a link',
  },
  sendEmailButton: {
    id: 'account.ConfirmCurrentEmailDialog.sendEmailButton',
    defaultMessage: 'Send me an email',
    description: 'Button that sends the e-mail',
  },
  sendEmailButtonAriaLabel: {
    id: 'account.ConfirmCurrentEmailDialog.sendEmailButtonAriaLabel',
    defaultMessage: 'Send email',
    description: 'What screen readers call that button',
  },
  confirmAndCloseTitle: {
    id: 'account.ConfirmCurrentEmailDialog.confirmAndCloseTitle',
    defaultMessage: 'We sent you an email',
    description: 'Heading once the e-mail was sent',
  },
  resendEmailButton: {
    id: 'account.ConfirmCurrentEmailDialog.resendEmailButton',
    defaultMessage: 'Resend',
    description: 'Button that sends the e-mail once more',
  },
  confirmAndCloseButtonAriaLabel: {
    id: 'account.ConfirmCurrentEmailDialog.confirmAndCloseButtonAriaLabel',
    defaultMessage: 'Close',
    description: 'Closes the dialog that confirms an e-mail address',
  },
});

export const confirmCurrentEmailBodies = {
  send: defineMessage<{ emailAddress: string }>({
    id: 'account.ConfirmCurrentEmailDialog.sendEmailBody',
    defaultMessage:
      'Click the button below and we will send an email to {emailAddress}. Just click the link in the email and you’re done.',
    description: 'Says what the button does',
  }),
  sent: defineMessage<{ emailAddress: string }>({
    id: 'account.ConfirmCurrentEmailDialog.confirmAndCloseBody',
    defaultMessage: "We sent an email to {emailAddress}. Just click the link in the email and you're done.",
    description: 'Says what to do next',
  }),
};
