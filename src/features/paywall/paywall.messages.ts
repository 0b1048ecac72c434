import { defineMessages } from 'react-intl';

export const paywallScreenMessages = defineMessages({
  header: {
    id: 'paywall.paywallHeader',
    defaultMessage: 'Monthly plans',
    description: 'Title of the plans for posting in a category',
  },
  subscribeNow: {
    id: 'paywall.subscribeNow',
    defaultMessage: 'Subscribe now',
    description: 'Buys a plan for posting in a category',
  },
  contactSales: {
    id: 'paywall.contactSales',
    defaultMessage: 'Contact Sales',
    description: 'Leads sellers of very many things to the sales team',
  },
});
