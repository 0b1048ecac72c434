import { defineMessage, defineMessages } from 'react-intl';

type Phone = { redactedPhone: string };
type Email = { redactedEmail: string };

export const inlineChallengeMessages = defineMessages({
  landingHeader: {
    id: 'inline-challenge.landing-header',
    defaultMessage: 'Help us keep you safe',
    description: 'Heading of the screen that offers to send a code',
  },
  phone: { id: 'inline-challenge.phone', defaultMessage: 'Mobile', description: 'Where the code will go' },
  email: { id: 'inline-challenge.email', defaultMessage: 'Email', description: 'Where the code will go' },
  rates: {
    id: 'inline-challenge.message-and-data-rates',
    defaultMessage: 'Message and data rates may apply.',
    description: 'Stands where a code is sent as a text message',
  },
  noPhone: {
    id: 'inline-challenge.cant-access-phone',
    defaultMessage: 'Can’t access this phone?',
    description: 'Button that offers to send the code by e-mail',
  },
  sendCode: {
    id: 'inline-challenge.send-code',
    defaultMessage: 'Send code',
    description: 'Button that sends the code',
  },
  codeHeader: {
    id: 'inline-challenge.otp-input-header',
    defaultMessage: 'Enter the code',
    description: 'Heading of the screen on which the code is typed',
  },
  noCode: {
    id: 'inline-challenge.otp-input-didnt-receive-code',
    defaultMessage: 'Didn’t receive a code?',
    description: 'Button that opens a list of what to do then',
  },
  resendCode: {
    id: 'inline-challenge.resend-code',
    defaultMessage: 'Resend code',
    description: 'Entry of that list, and button of the dialog about a code that is too old',
  },
  cantAccessPhone: {
    id: 'inline-challenge.i-cant-access-phone',
    defaultMessage: 'I can’t access this phone',
    description: 'Entry of that list; a code comes by e-mail',
  },
  cantAccessEmail: {
    id: 'inline-challenge.i-cant-access-email',
    defaultMessage: 'I can’t access this email',
    description: 'Entry of that list; a page of the website helps on',
  },
  helpPage: {
    id: 'inline-challenge.help-page',
    defaultMessage: 'Help page',
    description: 'Entry of that list',
  },
  helpCenter: {
    id: 'webview.help_center_page_title',
    defaultMessage: 'Help center',
    description: 'Title of a page of the website',
  },
  congratsHeader: {
    id: 'inline-challenge.congrats-header',
    defaultMessage: 'You did it!',
    description: 'Heading after the right code; the screen closes by itself',
  },
  congratsText: {
    id: 'inline-challenge.congrats-subheader',
    defaultMessage: 'We know this isn’t fun, but it keeps our community safe.',
    description: 'Stands below that heading',
  },
  invalidCodeTitle: {
    id: 'screen.inlineChallenge.invalidOtpTitle',
    defaultMessage: 'Unable to verify',
    description: 'Title of the dialog after a wrong code',
  },
  invalidCodeText: {
    id: 'screen.inlineChallenge.invalidOtpMessage',
    defaultMessage: 'The code you entered has expired or does not match.',
    description: 'Body of that dialog',
  },
});

/** Texts that differ between a text message and an e-mail. */
export const channelMessages = {
  PHONE: {
    landing: defineMessage({
      id: 'inline-challenge.landing-subheader-phone',
      defaultMessage:
        'To make sure it’s really you using Lindora, we’ll send you a code to the phone number below.',
      description: 'Explains the code',
    }),
    destination: defineMessage<Phone>({
      id: 'inline-challenge.redacted-phone',
      defaultMessage: '(•••) •••-{redactedPhone}',
      description: 'A phone number of which only the last digits are shown',
    }),
    code: defineMessage<Phone>({
      id: 'inline-challenge.otp-input-subheader-phone',
      defaultMessage:
        'We sent a code to your phone number ending in {redactedPhone}. This text may take a minute or two to arrive.',
      description: 'Says where the code went',
    }),
  },
  EMAIL: {
    landing: defineMessage({
      id: 'inline-challenge.landing-subheader-email',
      defaultMessage: 'To make sure it’s really you using Lindora, we’ll send you a code to the email below.',
      description: 'Explains the code',
    }),
    destination: defineMessage<Email>({
      id: 'inline-challenge.redacted-email',
      defaultMessage: '{redactedEmail}',
      description: 'An e-mail address, partly hidden',
    }),
    code: defineMessage<Email>({
      id: 'inline-challenge.otp-input-subheader-email',
      defaultMessage:
        'We sent an email to {redactedEmail} to verify it’s you. This email may take a few minutes to arrive. If you don’t see it, check your spam folder.',
      description: 'Says where the code went',
    }),
  },
};
