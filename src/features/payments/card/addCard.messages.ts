import { defineMessages } from 'react-intl';

export const addCardMessages = defineMessages({
  title: {
    id: 'account-stack.payments-account.payment.add-card-screen-title',
    defaultMessage: 'Add card',
    description: 'Title of the screen with the form for a card',
  },
  prompt: {
    id: 'account-stack.payments-account.payment.add-card-prompt',
    defaultMessage: 'Add a credit or debit card to pay for items that are shipped to you.',
    description: 'Stands above the form for a card',
  },
});
