import { defineMessages } from 'react-intl';

export const shippingReasonMessages = defineMessages({
  title: {
    id: 'post-flow.shipping.shipping-disallowed-title',
    defaultMessage: 'Shipping is not available',
    description: 'Stands above the reason why an item can only be picked up',
  },
  generic: {
    id: 'post-flow.shipping.shipping-disallowed-reason-generic',
    defaultMessage: 'This item can’t be shipped right now.',
    description: 'Why an item can only be picked up, when nothing more is known',
  },
  tooBig: {
    id: 'post-flow.shipping.shipping-disallowed-reason-too-big',
    defaultMessage: 'This item is too large to ship.',
    description: 'Why an item can only be picked up',
  },
  tooExpensive: {
    id: 'post-flow.shipping.shipping-disallowed-reason-too-expensive',
    defaultMessage: 'Items can only be shipped up to a price of $',
    description: 'Why an item can only be picked up. The amount follows, and a full stop.',
  },
  tooCheap: {
    id: 'post-flow.shipping.shipping-disallowed-reason-too-cheap',
    defaultMessage: 'Items can only be shipped from a price of $',
    description: 'Why an item can only be picked up. The amount follows, and a full stop.',
  },
});
