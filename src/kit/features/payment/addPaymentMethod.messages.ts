import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const addPaymentMethodMessages = defineMessages({
  buttonLabel: {
    id: 'account.addPaymentMethodButton.label',
    defaultMessage: 'Add credit / debit card',
    description: 'Add payment method button label text',
  },
  title: {
    id: 'account.addPaymentMethodDialog.title',
    defaultMessage: 'Add Card',
    description: 'Add Payment Method Dialog title text',
  },
  nameOnCard: {
    id: 'account.addPaymentMethodDialog.nameOnCard',
    defaultMessage: 'Name on card',
    description: 'Add Payment Method Dialog name on card text',
  },
  cardNumber: {
    id: 'account.addPaymentMethodDialog.cardNumber',
    defaultMessage: 'Card number',
    description: 'Add Payment Method Dialog card number text',
  },
  cardExpiry: {
    id: 'account.addPaymentMethodDialog.validThru',
    defaultMessage: 'Valid thru',
    description: 'Add Payment Method Dialog expiration date text',
  },
  cardCvc: {
    id: 'account.addPaymentMethodDialog.cvv',
    defaultMessage: 'CVV',
    description: 'Add Payment Method Dialog security code text',
  },
  cvcTooltip: {
    id: 'account.addPaymentMethodDialog.cvvTooltip',
    defaultMessage: 'Your CVV is a 3-digit number on the back of your card (4 digit for AMEX)',
    description: 'Add Payment Method Dialog security code tooltip text',
  },
  zip: {
    id: 'account.addPaymentMethodDialog.zip',
    defaultMessage: 'ZIP',
    description: 'Add Payment Method Dialog ZIP code text',
  },
  save: {
    id: 'account.addPaymentMethodDialog.saveButton',
    defaultMessage: 'Save',
    description: 'Add Payment Method Dialog save button text',
  },
  required: {
    id: 'account.addPaymentMethodDialog.required',
    defaultMessage: 'Required',
    description: 'Add Payment Method Dialog required text',
  },
});

export const descriptionMessage = defineMessage<{ link: MessageTag }>({
  id: 'account.addPaymentMethodDialog.description',
  defaultMessage: 'To pay for items through shipping, add a credit or debit card. <link>Learn more</link>',
  description: 'Add Payment Method Dialog description text',
});
