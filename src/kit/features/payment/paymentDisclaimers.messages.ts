import { defineMessages } from 'react-intl';

export const paymentDisclaimerMessages = defineMessages({
  privateInfo: {
    id: 'account.paymentInfoDisclaimer.label',
    defaultMessage: 'Your payment information stays private.',
    description: 'Payment information disclaimer text',
  },
  poweredByStripe: {
    id: 'account.poweredByStripeDisclaimer.label',
    defaultMessage: 'Trusted by millions',
    description: 'Powered by Stripe disclaimer text',
  },
});
