import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const identityMessages = defineMessages({
  title: {
    id: 'account-stack.payments-account.kyc.screen-title',
    defaultMessage: 'Verify your identity',
    description: 'Title of the screens that ask sellers who they are, and of the row that leads there',
  },
  namePrompt: {
    id: 'account-stack.payments-account.kyc.kyc1-prompt',
    defaultMessage: 'Before we can pay you, we need your legal name.',
    description: 'Stands above the fields for a seller’s name',
  },
  birthdayPrompt: {
    id: 'account-stack.payments-account.kyc.kyc2-prompt',
    defaultMessage:
      'To keep paying you, we need your date of birth and the end of your Social Security number.',
    description:
      'Stands above the fields for a seller’s date of birth and the last four digits of the number',
  },
  numberPrompt: {
    id: 'account-stack.payments-account.kyc.kyc3-prompt',
    defaultMessage: 'We couldn’t confirm who you are yet. Please enter your full details.',
    description: 'Stands above the fields for a seller’s name, address and Social Security number',
  },
  firstName: {
    id: 'account-stack.payments-account.kyc.first-name',
    defaultMessage: 'Legal first name',
    description: 'Label of a field',
  },
  lastName: {
    id: 'account-stack.payments-account.kyc.last-name',
    defaultMessage: 'Legal last name',
    description: 'Label of a field',
  },
  birthday: {
    id: 'account-stack.payments-account.kyc.dob',
    defaultMessage: 'Date of birth',
    description: 'Label of a field',
  },
  birthdayHint: {
    id: 'account-stack.payments-account.kyc.dob-hint',
    defaultMessage: 'mm / dd / yyyy',
    description: 'Stands in the empty field for a date of birth: month, day and year',
  },
  birthdayInvalid: {
    id: 'account-stack.payments-account.kyc.dob-error-invalid',
    defaultMessage: 'There is no such date.',
    description: 'Stands under the field for a date of birth',
  },
  tooYoung: {
    id: 'account-stack.payments-account.kyc.dob-error-age',
    defaultMessage: 'You must be at least 13 years old.',
    description: 'Stands under the field for a date of birth',
  },
  lastFour: {
    id: 'account-stack.payments-account.kyc.last4',
    defaultMessage: 'Last 4 digits of SSN',
    description: 'Label of the field for the end of a Social Security number',
  },
  lastFourShort: {
    id: 'account-stack.payments-account.kyc.last4-error',
    defaultMessage: 'Please enter 4 digits.',
    description: 'Stands under the field for the end of a Social Security number',
  },
  socialSecurityNumber: {
    id: 'account-stack.payments-account.kyc.ssn',
    defaultMessage: 'Social Security number',
    description: 'Label of a field',
  },
  numberShort: {
    id: 'account-stack.payments-account.kyc.ssn-error',
    defaultMessage: 'Please enter all 9 digits.',
    description: 'Stands under the field for a Social Security number',
  },
});

export const agreementMessage = defineMessage<{ buttonName: string; policy: MessageTag; terms: MessageTag }>({
  id: 'account-stack.payments-account.kyc.agreement',
  defaultMessage:
    'By tapping “{buttonName}” you agree to our <policy>shipping policy</policy> and <terms>terms of service</terms>.',
  description: 'What the button below the identity form agrees to',
});
