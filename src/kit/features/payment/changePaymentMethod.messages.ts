import { defineMessages } from 'react-intl';

export const changePaymentMethodMessages = defineMessages({
  title: {
    id: 'account.changePaymentMethodDialog.title',
    defaultMessage: 'Payment Methods',
    description: 'Change Payment Method Dialog title text',
  },
  add: {
    id: 'account.changePaymentMethodDialog.addAction',
    defaultMessage: 'Add credit / debit card',
    description: 'Change Payment Method Dialog add action text',
  },
  useCard: {
    id: 'account.changePaymentMethodDialog.useCard',
    defaultMessage: 'Use card',
    description: 'Change Payment Method Dialog use card action text',
  },
  default: {
    id: 'account.changePaymentMethodDialog.default',
    defaultMessage: '(default)',
    description: 'Change Payment Method Dialog default card text',
  },
  addTitle: {
    id: 'account.changePaymentMethodDialogAdd.title',
    defaultMessage: 'Add Card',
    description: 'Add Payment Method Dialog title text',
  },
});
