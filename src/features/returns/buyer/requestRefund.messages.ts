import { defineMessage, defineMessages } from 'react-intl';

export const requestRefundMessages = defineMessages({
  title: {
    id: 'self-resolution.request-refund.title',
    defaultMessage: 'Request refund',
    description: 'Title of the page on which a buyer asks for the money back',
  },
  prompt: {
    id: 'self-resolution.request-refund.input-prompt',
    defaultMessage: 'What’s wrong with it?',
    description: 'Names the field in which a buyer describes the problem',
  },
  help: {
    id: 'self-resolution.request-refund.input-help',
    defaultMessage: 'The seller reads this.',
    description: 'Below the field in which a buyer describes the problem',
  },
  photos: {
    id: 'self-resolution.request-refund.photos',
    defaultMessage: 'You can send the seller photos in your chat.',
    description: 'One of four things that a buyer should know',
  },
  respondWindow: {
    id: 'self-resolution.request-refund.seller-respond-window',
    defaultMessage: 'The seller has three days to answer, and pays for sending it back.',
    description: 'One of four things that a buyer should know',
  },
  helpCenter: {
    id: 'self-resolution.request-refund.help-center',
    defaultMessage: 'If you don’t agree with each other, we help.',
    description: 'One of four things that a buyer should know',
  },
  send: {
    id: 'self-resolution.request-refund.refund-button',
    defaultMessage: 'Send request',
    description: 'Asks the seller for a refund',
  },
});

export const refundPaymentMessage = defineMessage<{ refundAmount: string }>({
  id: 'self-resolution.request-refund.refund-payment',
  defaultMessage: 'You get {refundAmount} once it’s back.',
  description: 'One of four things that a buyer should know.',
});
