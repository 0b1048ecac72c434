import { defineMessages } from 'react-intl';

/** Texts that several pages about returns share. */
export const returnMessages = defineMessages({
  addDescription: {
    id: 'self-resolution.please-add-description',
    defaultMessage: 'Please add a description.',
    description: 'Below a field that has been left empty',
  },
  rateSeller: {
    id: 'self-resolution.rate-seller',
    defaultMessage: 'Rate the seller',
    description: 'Opens the page on which a buyer gives stars',
  },
  requestLoading: {
    id: 'self-resolution.refund-request-loading',
    defaultMessage: 'Sending your request',
    description: 'Shown while the request for a refund is being sent',
  },
  requestSent: {
    id: 'self-resolution.refund-request-sent',
    defaultMessage: 'Request sent',
    description: 'Shown for a moment when the seller has got the request for a refund',
  },
  getHelp: {
    id: 'self-resolution.merchant-refund-submitted.button',
    defaultMessage: 'Get help',
    description: 'Asks the marketplace for help',
  },
});
