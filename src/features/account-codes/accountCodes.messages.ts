import { defineMessage, defineMessages } from 'react-intl';

export const accountCodesMessages = defineMessages({
  codeHeader: {
    id: 'account-stack.account-multifactor.code-header',
    defaultMessage: 'Enter the code',
    description: 'Heading above the places for a code that confirms a change',
  },
  resend: {
    id: 'account-stack.account-multifactor.resend',
    defaultMessage: 'Resend code',
    description: 'Button for people who got no code',
  },
  anotherWay: {
    id: 'account-stack.account-multifactor.verify-another-way',
    defaultMessage: 'Verify another way',
    description: 'Button for people who can’t get a code by phone, and heading of the page behind it',
  },
  anotherWayBody: {
    id: 'account-stack.account-multifactor.verify-another-way-body',
    defaultMessage: 'If you can’t get a code on your phone, we can email you one.',
    description: 'Stands above the two steps',
  },
  firstStep: {
    id: 'account-stack.account-multifactor.verify-another-way-list-1',
    defaultMessage: '1. Enter the phone number of your account.',
    description: 'First of two steps',
  },
  secondStep: {
    id: 'account-stack.account-multifactor.verify-another-way-list-2',
    defaultMessage: '2. Enter the code from the email that we send you.',
    description: 'Second of two steps',
  },
  phoneNumberHeader: {
    id: 'account-stack.account-multifactor.account-phone-number',
    defaultMessage: 'What’s your phone number?',
    description: 'Heading above the field for the phone number of the account',
  },
  phoneNumberBody: {
    id: 'account-stack.account-multifactor.account-phone-number-body',
    defaultMessage: 'Enter the phone number of your account, so that we know it’s you.',
    description: 'A link to a help page follows in the same paragraph',
  },
  mobileNumber: {
    id: 'account-stack.account-multifactor.mobile-number',
    defaultMessage: 'Mobile number',
    description: 'Label of the field for the phone number',
  },
  phoneHint: {
    id: 'account-stack.verify-phone.phone-hint',
    defaultMessage: '(555) 555-5555',
    description: 'Stands in an empty field for a phone number',
  },
  emailCode: {
    id: 'account-stack.account-multifactor.email-me-the-code',
    defaultMessage: 'Email me the code',
    description: 'Button that sends the code',
  },
});

export const textedCodeMessage = defineMessage<{ digits: string }>({
  id: 'account-stack.account-multifactor.texted-code',
  defaultMessage: 'To keep your account safe, we text a code to your phone number ending in {digits}.',
  description: 'Says where the code goes. The digits are the last four of the number',
});

export const emailedCodeMessage = defineMessage<{ email: string }>({
  id: 'account-stack.account-multifactor.emailed-code',
  defaultMessage: 'To keep your account safe, we email a code to {email}.',
  description: 'Says where the code goes',
});
