import { defineMessage, defineMessages } from 'react-intl';

export const paymentAccountMessages = defineMessages({
  title: {
    id: 'account-stack.payments-account.payments-screen-title',
    defaultMessage: 'Payments',
    description: 'Title of the screen about how people pay and are paid',
  },
  accountsTab: {
    id: 'account-stack.payments-account.accounts-tab',
    defaultMessage: 'Accounts',
    description: 'Tab with cards, bank accounts and the balance',
  },
  transactionsTab: {
    id: 'account-stack.payments-account.transactions-tab',
    defaultMessage: 'Transactions',
    description: 'Tab with purchases and sales',
  },
  paymentMethods: {
    id: 'account-stack.payments-account.payment-methods-title',
    defaultMessage: 'Payment methods',
    description: 'Heading above the cards that somebody pays with',
  },
  depositMethods: {
    id: 'account-stack.payments-account.deposit-methods-title',
    defaultMessage: 'Deposit methods',
    description: 'Heading above the accounts that a seller is paid to',
  },
  addDeposit: {
    id: 'account-stack.payments-account.add-deposit-prompt',
    defaultMessage: 'Add deposit method',
    description: 'Leads to the forms for what a seller is paid to',
  },
  depositPending: {
    id: 'account-stack.payments-account.deposit-pending',
    defaultMessage: 'Paid out once buyers have their items',
    description: 'Below the money that a seller still gets',
  },
  depositMissing: {
    id: 'account-stack.payments-account.deposit-missing',
    defaultMessage: 'Add a deposit method, so that we can pay you',
    description: 'Below the money that a seller gets, but can’t be paid yet',
  },
  setDefault: {
    id: 'account-stack.payments-account.set-default',
    defaultMessage: 'Make default',
    description: 'Lets a card pay unless another is chosen',
  },
  change: {
    id: 'account-stack.payments-account.change',
    defaultMessage: 'Change deposit method',
    description: 'Leads to the forms for what a seller is paid to',
  },
  deleteTitle: {
    id: 'account-stack.payments-account.delete-card-title',
    defaultMessage: 'Delete this card?',
    description: 'Heading of a question',
  },
  deleteBody: {
    id: 'account-stack.payments-account.delete-card-body',
    defaultMessage: 'You can add it again at any time.',
    description: 'Text of a question',
  },
});

export const balanceMessage = defineMessage<{ amount: string }>({
  id: 'account-stack.payments-account.balance',
  defaultMessage: 'Balance: {amount}',
  description: 'What a seller has earned and not been paid yet',
});
