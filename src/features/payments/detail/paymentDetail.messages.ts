import { defineMessages } from 'react-intl';

export const paymentDetailMessages = defineMessages({
  title: {
    id: 'account-stack.payment-detail.screen-title',
    defaultMessage: 'Payment details',
    description: 'Title of the screen on which a seller reads what they get for a sale',
  },
  buyer: {
    id: 'account-stack.payment-detail.buyer',
    defaultMessage: 'Buyer',
    description: 'Stands below the name of the person who has bought an item',
  },
  itemPrice: {
    id: 'account-stack.payment-detail.item-price',
    defaultMessage: 'Item price',
    description: 'Label of an amount',
  },
  fees: {
    id: 'account-stack.payment-detail.fees',
    defaultMessage: 'Service fee',
    description: 'Label of the amount that the seller pays for the sale',
  },
  paidBack: {
    id: 'account-stack.payment-detail.paid-back',
    defaultMessage: 'Paid back',
    description: 'Label of the amount that the buyer has got back',
  },
  payout: {
    id: 'account-stack.payment-detail.payout',
    defaultMessage: 'You get',
    description: 'Label of the amount that is left for the seller',
  },
  transactionId: {
    id: 'account-stack.payment-detail.transaction-id',
    defaultMessage: 'Transaction ID',
    description: 'Label of the number by which a payment is known. A press offers to copy it',
  },
  paidFaster: {
    id: 'account-stack.payment-detail.paid-faster',
    defaultMessage: 'Want to get paid faster?',
    description: 'A link to a help page follows',
  },
  trackPackage: {
    id: 'account-stack.payment-detail.track-package',
    defaultMessage: 'Track package',
    description: 'Opens the page of the parcel service',
  },
  viewReceipt: {
    id: 'account-stack.payment-detail.view-receipt',
    defaultMessage: 'View receipt',
    description: 'Opens the receipt of a sale',
  },
});
