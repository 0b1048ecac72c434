import { defineMessage, defineMessages } from 'react-intl';

export const enterCodeMessages = defineMessages({
  cancel: {
    id: 'account.enterCode.cancelAccessibilityLabel',
    defaultMessage: 'Cancel',
    description: 'Label of the cross that leaves the verification of a phone number',
  },
  back: {
    id: 'account.enterCode.backAccessibilityLabel',
    defaultMessage: 'Go back',
    description: 'Label of the arrow that leads back to the phone number',
  },
  title: {
    id: 'account.enterCode.title',
    defaultMessage: 'Enter the code',
    description: 'Heading of the screen on which the code is typed',
  },
  noCode: {
    id: 'account.enterCode.didntReceiveCode',
    defaultMessage: "Didn't receive a code?",
    description: 'Button that opens a list of what to do then',
  },
  resendCode: {
    id: 'account.enterCode.resendCode',
    defaultMessage: 'Resend code',
    description: 'Entry of that list',
  },
  helpPage: {
    id: 'account.enterCode.helpPage',
    defaultMessage: 'Help page',
    description: 'Entry of that list',
  },
  verify: {
    id: 'account.enterCode.verify',
    defaultMessage: 'Verify',
    description: 'Button that sends the typed code; the last digit does so by itself',
  },
  invalidCode: {
    id: 'account.enterCode.invalidCode',
    defaultMessage: 'The code you entered has expired or does not match.',
    description: 'Below the code',
  },
  verified: {
    id: 'account.enterCode.phoneVerified',
    defaultMessage: 'Phone verified',
    description: 'Covers the app for a moment after the right code',
  },
});

export const enterCodeText = defineMessage<{ lastFour: string }>({
  id: 'account.enterCode.description',
  defaultMessage:
    'We sent a code to your phone number ending in {lastFour}. This text may take a minute or two to arrive.',
  description: 'Stands below the heading',
});
