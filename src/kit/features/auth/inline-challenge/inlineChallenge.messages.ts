import { defineMessage, defineMessages } from 'react-intl';

export const sendCodeMessages = defineMessages({
  header: {
    id: 'auth.InlineChallengeSendCode.header',
    defaultMessage: 'Help us keep you safe',
    description: 'Heading of the dialog that offers to send a code',
  },
  helpText: {
    id: 'auth.InlineChallengeSendCode.helpText',
    defaultMessage:
      'To make sure it’s really you using Lindora, we’ll send you a code to the phone number below.',
    description: 'Says why',
  },
  emailHelpText: {
    id: 'auth.InlineChallengeSendCode.emailHelpText',
    defaultMessage: 'To make sure it’s really you using Lindora, we’ll send you a code to the email below.',
    description: 'Says why',
  },
  ratesText: {
    id: 'auth.InlineChallengeSendCode.ratesText',
    defaultMessage: 'Message and data rates may apply.',
    description: 'Stands where a code is sent as a text message',
  },
  phoneNumberFieldLabel: {
    id: 'auth.InlineChallengeSendCode.phoneNumberFieldLabel',
    defaultMessage: 'Mobile',
    description: 'Where the code will go',
  },
  emailFieldLabel: {
    id: 'auth.InlineChallengeSendCode.emailFieldLabel',
    defaultMessage: 'Email',
    description: 'Where the code will go',
  },
  sendCode: {
    id: 'auth.InlineChallengeSendCode.sendCode',
    defaultMessage: 'Send code',
    description: 'Button that sends the code',
  },
  noAccessButton: {
    id: 'auth.InlineChallengeSendCode.noAccessButton',
    defaultMessage: "Can't access this phone?",
    description: 'Button that offers to send the code by e-mail',
  },
});

export const verifyCodeMessages = defineMessages({
  header: {
    id: 'auth.InlineChallengeVerifyCode.header',
    defaultMessage: 'Enter the code',
    description: 'Heading over the field for the code',
  },
  verifyText: {
    id: 'auth.InlineChallengeVerifyCode.verifyText',
    defaultMessage: 'Verify',
    description: 'Button that checks the code',
  },
  resendCodeButton: {
    id: 'auth.InlineChallengeVerifyCode.resendCodeButton',
    defaultMessage: "Didn't receive a code?",
    description: 'Button that opens a dialog with what to do then',
  },
});

export const verifySucceedMessages = defineMessages({
  header: {
    id: 'auth.InlineChallengeVerifySucceed.header',
    defaultMessage: 'You did it!',
    description: 'Heading after a correct code',
  },
  helpText: {
    id: 'auth.InlineChallengeVerifySucceed.helpText',
    defaultMessage: 'We know this isn’t fun, but it keeps our community safe.',
    description: 'Stands under the heading',
  },
});

export const resendCodeMessages = defineMessages({
  description: {
    id: 'components.InlineChallenge.ResendCodeDialog.description',
    defaultMessage: 'We sent you a code. If you haven’t received it, we can send it again.',
    description: 'Stands over what to do about a missing code',
  },
  resendButton: {
    id: 'components.InlineChallenge.ResendCodeDialog.resendButton',
    defaultMessage: 'Resend code',
    description: 'Sends another code',
  },
  noAccessPhoneButton: {
    id: 'components.InlineChallenge.ResendCodeDialog.noAccessPhoneButton',
    defaultMessage: "I can't access this phone",
    description: 'Sends a code by e-mail',
  },
  noAccessEmailButton: {
    id: 'components.InlineChallenge.ResendCodeDialog.noAccessEmailButton',
    defaultMessage: "I can't access this email",
    description: 'For people who can use neither way',
  },
  helpButton: {
    id: 'components.InlineChallenge.ResendCodeDialog.helpButton',
    defaultMessage: 'Help page',
    description: 'Opens the help page',
  },
});

export const challengeErrorMessages = defineMessages({
  errorTitle: {
    id: 'auth.InlineChallenge.errorTitle',
    defaultMessage: 'Unable to verify',
    description: 'Title after a wrong code',
  },
  errorMessage: {
    id: 'auth.InlineChallenge.errorMessage',
    defaultMessage: 'The code you entered has expired or does not match.',
    description: 'Text after a wrong code',
  },
  errorButton: {
    id: 'auth.InlineChallenge.errorButton',
    defaultMessage: 'Try again',
    description: 'Leads back to the code',
  },
  warningTitle: {
    id: 'auth.InlineChallenge.warningTitle',
    defaultMessage: 'Verification required',
    description: 'Title of the warning before a challenge is given up',
  },
  warningMessage: {
    id: 'auth.InlineChallenge.warningMessage',
    defaultMessage:
      'You must complete our verification process before moving forward. We need to verify it’s you to help keep Lindora safe.',
    description: 'Text of that warning',
  },
  warningCloseButton: {
    id: 'auth.InlineChallenge.warningCloseButton',
    defaultMessage: 'No thanks',
    description: 'Gives the challenge up',
  },
  warningVerifyButton: {
    id: 'auth.InlineChallenge.warningVerifyButton',
    defaultMessage: 'Verify',
    description: 'Goes back to the challenge',
  },
});

export const codeSentMessages = {
  phone: defineMessage<{ maskedInput: string }>({
    id: 'auth.InlineChallengeVerifyCode.helpText',
    defaultMessage:
      'We sent a code to your phone number ending in "{maskedInput}". This text may take a minute or two to arrive.',
    description: 'Says where to look for the code',
  }),
  email: defineMessage<{ maskedInput: string }>({
    id: 'auth.InlineChallengeVerifyCode.emailHelpText',
    defaultMessage:
      "We sent an email to {maskedInput} to verify it's you. This email may take a few minutes to arrive. If you don't see it, check your spam folder.",
    description: 'Says where to look for the code',
  }),
};
