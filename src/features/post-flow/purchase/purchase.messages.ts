import { defineMessages } from 'react-intl';

export const purchaseStepMessages = defineMessages({
  payment: {
    id: 'post-flow.purchase-post.title',
    defaultMessage: 'Payment',
    description: 'Step of posting in which the fee is paid',
  },
  next: {
    id: 'postFlow.purchasePost.next',
    defaultMessage: 'Next',
    description: 'Leads to the step in which a seller learns whom to ask about posting',
  },
  nextPayment: {
    id: 'postFlow.purchasePost.nextPayment',
    defaultMessage: 'Next: Payment',
    description: 'Leads to the step in which the fee for a post is paid',
  },
  paid: {
    id: 'postFlow.purchasePost.paid',
    defaultMessage: 'Your fee is paid. Only the post itself is missing.',
    description: 'In place of the ways to pay, when posting has failed after the payment',
  },
  subscriptions: {
    id: 'post-flow.purchase-post.subscription-title',
    defaultMessage: 'Plans for more posts',
    description: 'Title of the page with all plans that pay for posts',
  },
});
