import { defineMessage, defineMessages } from 'react-intl';

export const confirmEmailMessages = defineMessages({
  screenTitle: {
    id: 'screen.ConfirmCurrentEmailLanding.screenTitle',
    defaultMessage: 'Verify Email',
    description: 'Title of the screens that have people confirm their e-mail address',
  },
  title: {
    id: 'screen.ConfirmCurrentEmailLanding.title',
    defaultMessage: 'Please verify your email',
    description: 'Heading of the screen that offers to send an e-mail with a link',
  },
  button: {
    id: 'screen.ConfirmCurrentEmailLanding.button',
    defaultMessage: 'Send me an email',
    description: 'Button that sends the e-mail',
  },
  sentTitle: {
    id: 'screen.ConfirmCurrentEmailSent.title',
    defaultMessage: 'An email has been sent',
    description: 'Heading of the screen that follows',
  },
  resend: {
    id: 'screen.ConfirmCurrentEmailSent.resendButton',
    defaultMessage: 'Resend',
    description: 'Button that sends the e-mail once more',
  },
  defaultEmail: {
    id: 'screen.ConfirmCurrentEmailSent.defaultEmail',
    defaultMessage: 'your email',
    description: 'Stands for the address in "We sent an email to …" while nobody is signed in',
  },
});

export const confirmEmailBodies = {
  landing: defineMessage<{ email: string }>({
    id: 'screen.ConfirmCurrentEmailLanding.body',
    defaultMessage:
      'Click the button below and we will send an email to {email}. Just click the link in the email and you’re done.',
    description: 'Says what the button does',
  }),
  sent: defineMessage<{ email: string }>({
    id: 'screen.ConfirmCurrentEmailSent.body',
    defaultMessage: 'We sent an email to {email}. Go to this email to verify your account.',
    description: 'Says what to do next',
  }),
};
