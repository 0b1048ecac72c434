import { defineMessages } from 'react-intl';

/** Texts that several of the payment screens share. */
export const paymentsMessages = defineMessages({
  required: {
    id: 'account-stack.payments-account.payment.card-input-required',
    defaultMessage: 'Please fill this in.',
    description: 'Stands under a field that was left empty',
  },
  saving: {
    id: 'account-stack.payments-account.payment.add-account-loading',
    defaultMessage: 'Saving…',
    description: 'Shown while a card or bank account is being checked and stored',
  },
  addCard: {
    id: 'account-stack.payments-account.add-card-prompt',
    defaultMessage: 'Add credit or debit card',
    description: 'Leads to the form for a card to pay with',
  },
});
