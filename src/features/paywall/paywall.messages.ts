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
  planActive: {
    id: 'paywall.planActive',
    defaultMessage: 'Your plan is active',
    description: 'After buying a plan of posts, or choosing the one that the seller has already',
  },
  nextPostPaid: {
    id: 'paywall.nextPostPaid',
    defaultMessage: 'Your next post is paid for',
    description: 'After paying for one post, or when the seller has a paid post left already',
  },
  contactSales: {
    id: 'paywall.contactSales',
    defaultMessage: 'Contact Sales',
    description: 'Leads sellers of very many things to the sales team',
  },
});
