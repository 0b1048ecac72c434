import { defineMessages } from 'react-intl';

export const cardInputMessages = defineMessages({
  name: {
    id: 'account-stack.payments-account.payment.cardholder-name',
    defaultMessage: 'Name on card',
    description: 'Label of a field',
  },
  number: {
    id: 'account-stack.payments-account.payment.card-number',
    defaultMessage: 'Card number',
    description: 'Label of a field',
  },
  expiry: {
    id: 'account-stack.payments-account.payment.expiry-date',
    defaultMessage: 'Valid through',
    description: 'Label of the field for the month and year in which a card expires',
  },
  expiryHint: {
    id: 'account-stack.payments-account.payment.expiry-hint',
    defaultMessage: 'MM/YY',
    description: 'Stands in the empty field: two digits each for month and year',
  },
  invalidExpiry: {
    id: 'account-stack.payments-account.payment.expiry-invalid',
    defaultMessage: 'Please enter month and year, like 05/29.',
    description: 'Stands under the field for the month and year in which a card expires',
  },
  cvc: {
    id: 'account-stack.payments-account.payment.cvc',
    defaultMessage: 'CVC',
    description: 'Label of the field for the security code of a card',
  },
  cvcHelp: {
    id: 'account-stack.payments-account.payment.cvc-help',
    defaultMessage: 'The 3 digits on the back of your card. On American Express, the 4 digits on its front.',
    description: 'Explains the security code of a card',
  },
  zip: {
    id: 'account-stack.payments-account.payment.zip-code',
    defaultMessage: 'Billing ZIP code',
    description: 'Label of a field',
  },
  errorTitle: {
    id: 'account-stack.payments-account.add-card-error-title',
    defaultMessage: 'We couldn’t add your card',
    description: 'Heading of a dialog',
  },
  errorBody: {
    id: 'account-stack.payments-account.add-card-error-body',
    defaultMessage: 'Please check the details, or try another card.',
    description: 'Text of a dialog',
  },
});
