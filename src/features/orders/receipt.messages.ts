import { defineMessages } from 'react-intl';

export const receiptMessages = defineMessages({
  title: {
    id: 'receipt.title',
    defaultMessage: 'Your order',
    description: 'Title of the page about something bought in a store',
  },
  status: {
    id: 'receipt.status-section-header',
    defaultMessage: 'Status',
    description: 'Heading above the stops of a parcel',
  },
  track: {
    id: 'receipt.track-package-button-text',
    defaultMessage: 'Track package',
    description: 'Opens the page of the parcel service',
  },
  missingTracking: {
    id: 'receipt.missing-tracking',
    defaultMessage: 'Is something missing? Ask the store.',
    description: 'Below the stops of a parcel that can’t be tracked, or has arrived',
  },
  contactSeller: {
    id: 'receipt.contact-seller',
    defaultMessage: 'Contact store',
    description: 'Begins an email to the store',
  },
  purchased: {
    id: 'receipt.purchased-status',
    defaultMessage: 'We’ll tell you when it’s on its way.',
    description: 'Below the stops of a parcel that hasn’t been sent yet',
  },
  payment: {
    id: 'receipt.payment-section-header',
    defaultMessage: 'Payment',
    description: 'Heading above the amounts of an order',
  },
  orderNumber: {
    id: 'receipt.order-number',
    defaultMessage: 'Order number',
    description: 'Stands above the number of an order',
  },
  purchaseDate: {
    id: 'receipt.purchase-date',
    defaultMessage: 'Ordered',
    description: 'Stands left of a day',
  },
  purchaseMethod: {
    id: 'receipt.purchase-method',
    defaultMessage: 'Paid with',
    description: 'Stands left of a payment method',
  },
  shipTo: {
    id: 'receipt.ship-section-header',
    defaultMessage: 'Ship to',
    description: 'Heading above the address of the buyer',
  },
  seller: {
    id: 'receipt.seller-section-header',
    defaultMessage: 'Store',
    description: 'Heading above the store that sells',
  },
  verifiedStore: {
    id: 'public-profile.verified-pro-seller',
    defaultMessage: 'Verified store',
    description: 'Below the name of a store',
  },
  rateSeller: {
    id: 'receipt.rate-seller',
    defaultMessage: 'Rate the store',
    description: 'Opens the page on which a buyer gives stars',
  },
  support: {
    id: 'receipt.support-section-header',
    defaultMessage: 'Need help?',
    description: 'Heading above what a buyer can do when something is wrong',
  },
  requestRefund: {
    id: 'receipt.request-refund-button',
    defaultMessage: 'Request refund',
    description: 'For a buyer who isn’t content',
  },
  terms: {
    id: 'receipt.terms-of-service',
    defaultMessage: 'Terms of Service',
    description: 'Link at the end of the page of an order',
  },
  help: {
    id: 'receipt.help',
    defaultMessage: 'Help',
    description: 'Link at the end of the page of an order',
  },
  unknown: {
    id: 'receipt.unknown-order',
    defaultMessage: 'We can’t find this order',
    description: 'Stands in place of an order that doesn’t exist or is somebody else’s',
  },
  unknownHint: {
    id: 'receipt.unknown-order-hint',
    defaultMessage: 'It may belong to another account.',
    description: 'Below "We can’t find this order"',
  },
});
