import { defineMessages } from 'react-intl';

export const transactionsMessages = defineMessages({
  pending: {
    id: 'account-stack.payments-account.payment-history.payment-pending',
    defaultMessage: 'In progress: ',
    description:
      'Stands before the title of an item whose seller hasn’t been paid yet, on both sides’ lists. Ends with a blank',
  },
  sold: {
    id: 'account-stack.payments-account.payment-history.seller-label',
    defaultMessage: 'You sold ',
    description: 'Stands before the title of an item. Ends with a blank',
  },
  bought: {
    id: 'account-stack.payments-account.payment-history.buyer-label',
    defaultMessage: 'You bought ',
    description: 'Stands before the title of an item. Ends with a blank',
  },
  emptyTitle: {
    id: 'account-stack.payments-account.transactions-empty-title',
    defaultMessage: 'No transactions yet',
    description: 'Stands where a list of purchases and sales is empty',
  },
  emptyMessage: {
    id: 'account-stack.payments-account.transactions-empty-message',
    defaultMessage: 'What you buy and sell through Lindora shows up here.',
    description: 'Stands where a list of purchases and sales is empty',
  },
});
