import { defineMessages } from 'react-intl';

export const walletMessages = defineMessages({
  applePay: {
    id: 'account-stack.payments-account.payment-types.applepay',
    defaultMessage: 'Apple Pay',
    description: 'Name of a way to pay',
  },
  googlePay: {
    id: 'account-stack.payments-account.payment-types.googlepay',
    defaultMessage: 'Google Pay',
    description: 'Name of a way to pay',
  },
  samsungPay: {
    id: 'account-stack.payments-account.payment-types.samsungpay',
    defaultMessage: 'Samsung Pay',
    description: 'Name of a way to pay',
  },
});
