import { defineMessages } from 'react-intl';

export const shippingFtueMessages = defineMessages({
  title: {
    id: 'post-flow.shipping.ftue.how-shiping-works',
    defaultMessage: 'How shipping works',
    description: 'Headline of the page that explains shipping to sellers',
  },
  labelTitle: {
    id: 'post-flow.shipping.ftue.sections.0.title',
    defaultMessage: 'Get a prepaid label',
    description: 'First step of shipping',
  },
  labelText: {
    id: 'post-flow.shipping.ftue.sections.0.description',
    defaultMessage: 'When your item sells, print the label, pack the item and drop it off.',
    description: 'First step of shipping',
  },
  paidTitle: {
    id: 'post-flow.shipping.ftue.sections.1.title',
    defaultMessage: 'Get paid',
    description: 'Second step of shipping',
  },
  paidText: {
    id: 'post-flow.shipping.ftue.sections.1.description',
    defaultMessage: 'You’ll receive your money after the buyer has received the item.',
    description: 'Second step of shipping',
  },
  learnMore: {
    id: 'post-flow.shipping.ftue.learn-more',
    defaultMessage: 'Learn how shipping works',
    description: 'Link to an article',
  },
  gotIt: {
    id: 'post-flow.shipping.ftue.got-it',
    defaultMessage: 'Got it',
    description: 'Button that closes the page',
  },
});
