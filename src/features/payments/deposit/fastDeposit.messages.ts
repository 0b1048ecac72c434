import { defineMessages } from 'react-intl';

export const fastDepositMessages = defineMessages({
  title: {
    id: 'account-stack.payments-account.deposit.fast-deposit-screen-title',
    defaultMessage: 'Fast Deposit',
    description: 'Title of the screen that offers to pay sellers sooner',
  },
  headline: {
    id: 'account-stack.payments-account.deposit.fast-deposit-screen-message',
    defaultMessage: 'Get your money within minutes',
    description: 'Heading of the screen that offers to pay sellers sooner',
  },
  description: {
    id: 'account-stack.payments-account.deposit.fast-deposit-screen-description',
    defaultMessage: 'We send what you earn from shipping straight to your debit card, for free.',
    description: 'Says what Fast Deposit does',
  },
  help: {
    id: 'account-stack.payments-account.deposit.fast-deposit-help-prompt',
    defaultMessage: 'How Fast Deposit works',
    description: 'Leads to the help page about it',
  },
  enable: {
    id: 'account-stack.payments-account.deposit.fast-deposit-action-prompt',
    defaultMessage: 'Turn on Fast Deposit',
    description: 'Label of a button',
  },
  notNow: {
    id: 'account-stack.payments-account.deposit.fast-deposit-action-reject',
    defaultMessage: 'Not now',
    description: 'Label of the button that leaves Fast Deposit off',
  },
  nonEligible: {
    id: 'account.payments.fastDeposit.nonEligible',
    defaultMessage:
      'Add your debit card as deposit account to enable Fast Deposit for free on your shipping sales.',
    description: 'Among the accounts that a seller is paid to',
  },
  eligible: {
    id: 'account.payments.fastDeposit.eligible',
    defaultMessage: 'You are getting Fast Deposit for free!',
    description: 'Among the accounts that a seller is paid to',
  },
  learnMore: {
    id: 'account.payments.fastDeposit.learnMore',
    defaultMessage: 'Learn more',
    description: 'Leads to the help page about how sellers are paid',
  },
});
