import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const subscriptionTermsMessage = defineMessage<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>({
  id: 'promotedProducts.subscription.terms',
  defaultMessage:
    'By purchasing the Vantaro Subscription you agree to the Lindora <linkTerms>Terms of Service</linkTerms> and acknowledge the <linkPrivacy>Privacy Policy</linkPrivacy>.',
  description: 'Below the button that buys the subscription that promotes listings',
});

export const subscriptionMessages = defineMessages({
  daily: {
    id: 'promotedProducts.subscription.daily',
    defaultMessage: 'Daily',
    description: 'Promotes a listing for single days',
  },
  monthly: {
    id: 'promotedProducts.subscription.monthly',
    defaultMessage: 'Monthly',
    description: 'A plan that is paid every month',
  },
  yearly: {
    id: 'promotedProducts.subscription.yearly',
    defaultMessage: 'Yearly',
    description: 'A plan that is paid every year',
  },
  yearlyWithSaving: {
    id: 'promotedProducts.subscription.yearlyWithSaving',
    defaultMessage: 'Yearly\n (Save 58%)',
    description: 'A plan that is paid every year, and what it saves',
  },
  mostPopular: {
    id: 'promotedProducts.subscription.mostPopular',
    defaultMessage: 'Most popular',
    description: 'Mark on a plan',
  },
  bestValue: {
    id: 'premium.subscription.bestValue',
    defaultMessage: 'Best Value',
    description: 'Mark on a plan',
  },
  renews: {
    id: 'premium.subscription.noObligation',
    defaultMessage: 'Automatically renews. Cancel anytime.',
    description: 'Below the button that buys a subscription',
  },
  noObligation: {
    id: 'promotedProducts.subscription.noObligation',
    defaultMessage: 'No obligation, cancel anytime',
    description: 'Below the button that buys a subscription',
  },
});
