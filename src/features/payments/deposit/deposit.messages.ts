import { defineMessages } from 'react-intl';

export const depositMessages = defineMessages({
  debitTitle: {
    id: 'account-stack.payments-account.deposit.add-debit-deposit-screen-title',
    defaultMessage: 'Add debit card',
    description: 'Title of the screen on which sellers say to which card they are paid',
  },
  debitPrompt: {
    id: 'account-stack.payments-account.deposit.debit-deposit-prompt',
    defaultMessage: 'Add a debit card to get paid for items that you ship.',
    description: 'Stands above the form for a card',
  },
  swapToBank: {
    id: 'account-stack.payments-account.deposit.deposit-swap-to-bank-button',
    defaultMessage: 'Add a bank account instead',
    description: 'Leads from the form for a debit card to the one for a bank account',
  },
  swapToDebit: {
    id: 'account-stack.payments-account.deposit.deposit-swap-to-debit-button',
    defaultMessage: 'Add a debit card instead',
    description: 'Leads from the form for a bank account to the one for a debit card',
  },
  bankTitle: {
    id: 'account-stack.payments-account.deposit.add-bank-deposit-screen-title',
    defaultMessage: 'Add bank account',
    description: 'Title of the screen on which sellers say to which account they are paid',
  },
  bankPrompt: {
    id: 'account-stack.payments-account.deposit.bank-deposit-prompt',
    defaultMessage: 'Add a checking account to get paid for items that you ship.',
    description: 'Stands above the form for a bank account',
  },
  routingNumber: {
    id: 'account-stack.payments-account.deposit.routing-number',
    defaultMessage: 'Routing number',
    description: 'Label of the field for the number of a bank',
  },
  confirmRoutingNumber: {
    id: 'account-stack.payments-account.deposit.confirm-routing-number',
    defaultMessage: 'Confirm routing number',
    description: 'Label of the field in which the number of a bank is typed again',
  },
  accountNumber: {
    id: 'account-stack.payments-account.deposit.account-number',
    defaultMessage: 'Account number',
    description: 'Label of the field for the number of a bank account',
  },
  confirmAccountNumber: {
    id: 'account-stack.payments-account.deposit.confirm-account-number',
    defaultMessage: 'Confirm account number',
    description: 'Label of the field in which the number of a bank account is typed again',
  },
  mismatch: {
    id: 'account-stack.payments-account.deposit.numbers-differ',
    defaultMessage: 'The two numbers differ.',
    description: 'Stands under a number that was to be typed twice',
  },
  bankSaved: {
    id: 'account-stack.payments-account.payment.add-bank-account-success',
    defaultMessage: 'Bank account added',
    description: 'Shown for a moment once a bank account has been stored',
  },
  bankErrorTitle: {
    id: 'account-stack.payments-account.deposit.bank-add-error-title',
    defaultMessage: 'We couldn’t add your bank account',
    description: 'Heading of a dialog',
  },
  bankErrorBody: {
    id: 'account-stack.payments-account.deposit.bank-add-error-message',
    defaultMessage: 'Please check both numbers. You find them on your checks.',
    description: 'Text of a dialog',
  },
});
