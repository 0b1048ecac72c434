import { defineMessages } from 'react-intl';

export const listItemMessages = defineMessages({
  account: {
    id: 'account-stack.payments-account.account',
    defaultMessage: 'Account',
    description: 'Stands before the last four digits of an account that a seller is paid to',
  },
  default: {
    id: 'account-stack.payments-account.default',
    defaultMessage: 'Default',
    description: 'Below the card that pays unless another is chosen',
  },
  inlineDefault: {
    id: 'account-stack.payments-account.inline-default',
    defaultMessage: ' (default)',
    description: 'Follows the name of a card or account. Begins with a blank',
  },
  expired: {
    id: 'account-stack.payments-account.expired',
    defaultMessage: 'Expired',
    description: 'Below a card that is too old to pay with',
  },
  inlineExpired: {
    id: 'account-stack.payments-account.inline-expired',
    defaultMessage: ' (expired)',
    description: 'Follows the name of a card that is too old to pay with. Begins with a blank',
  },
  mfaRequired: {
    id: 'account-stack.payments-account.mfa-required-message',
    defaultMessage: 'Protected: a change may take a code',
    description: 'Beside a lock, below an account that a seller is paid to',
  },
  manage: {
    id: 'account-stack.payments-account.manage',
    defaultMessage: 'Manage',
    description: 'At the end of a row, which offers what can be done with a card',
  },
});
