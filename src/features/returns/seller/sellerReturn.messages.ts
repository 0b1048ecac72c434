import { defineMessage, defineMessages } from 'react-intl';

export const sellerReturnMessages = defineMessages({
  title: {
    id: 'self-resolution.seller-view-requested-refund.title',
    defaultMessage: 'Refund request',
    description: 'Title of the page on which a seller reads that a buyer wants the money back',
  },
  decline: {
    id: 'self-resolution.seller-view-requested-refund.decline',
    defaultMessage: 'Decline',
    description: 'Opens the page on which a seller says why not',
  },
  accept: {
    id: 'self-resolution.seller-view-requested-refund.accept',
    defaultMessage: 'Accept',
    description: 'Takes the item back',
  },
  itemPrice: {
    id: 'self-resolution.seller-view-requested-refund.item-price',
    defaultMessage: 'Item price',
    description: 'Stands left of an amount',
  },
  paid: {
    id: 'self-resolution.seller-view-requested-refund.paid',
    defaultMessage: 'Your payout',
    description: 'Stands left of an amount',
  },
  refund: {
    id: 'self-resolution.seller-view-requested-refund.refund',
    defaultMessage: 'Refund',
    description: 'Stands left of an amount',
  },
  reason: {
    id: 'self-resolution.seller-view-requested-refund.reason',
    defaultMessage: 'Why',
    description: 'Stands beside the buyer’s picture, above what the buyer has written',
  },
  finePrint: {
    id: 'self-resolution.seller-view-requested-refund.fine-print',
    defaultMessage: 'If you accept, the buyer sends it back before getting the money.',
    description: 'Tells a seller what accepting means',
  },
  howReturnsWork: {
    id: 'self-resolution.seller-view-requested-refund.next-button',
    defaultMessage: 'How returns work',
    description: 'Leads to a help page',
  },
  failedToShip: {
    id: 'self-resolution.seller-view-buyer-failed-to-ship.status',
    defaultMessage: 'It wasn’t sent back in time, so you keep the money.',
    description: 'Tells a seller how a return ended',
  },
});

type Buyer = { buyerName: string };

export const requestedMessage = defineMessage<Buyer>({
  id: 'self-resolution.seller-view-requested-refund.status',
  defaultMessage: '{buyerName} would like a refund',
  description: 'Tells a seller how a return stands',
});

export const answerByMessage = defineMessage<{ expirationDate: string }>({
  id: 'self-resolution.seller-view-requested-refund.expiration',
  defaultMessage: 'Please answer by {expirationDate}.',
  description: 'The moment is written as 1:30 PM, Jan 5',
});

export const reasonMessage = defineMessage<{ returnReasonDescription: string }>({
  id: 'self-resolution.seller-view-requested-refund.reason-description',
  defaultMessage: '“{returnReasonDescription}”',
  description: 'What the buyer has written',
});

export const acceptedMessage = defineMessage<Buyer>({
  id: 'self-resolution.seller-view-accepted-refund.status',
  defaultMessage: 'You’re taking it back from {buyerName}',
  description: 'Tells a seller how a return stands',
});

export const declinedMessage = defineMessage<Buyer>({
  id: 'self-resolution.seller-view-declined-refund.status',
  defaultMessage: 'You’ve declined {buyerName}’s request',
  description: 'Tells a seller how a return stands',
});

type ClaimDeadline = { expirationDate: string; stand: 'open' | 'over' | 'asked' };

export const declinedClaimMessage = defineMessage<ClaimDeadline>({
  id: 'self-resolution.seller-view-declined-refund.buyer',
  defaultMessage:
    '{stand, select, asked {The buyer has asked Lindora for help.} over {The buyer could ask Lindora for help until {expirationDate}.} other {The buyer can ask Lindora for help until {expirationDate}.}}',
  description: 'Tells a seller what can still follow. The moment is written as 1:30 PM, Jan 5',
});

export const expiredMessage = defineMessage<Buyer>({
  id: 'self-resolution.seller-view-expired-refund.status',
  defaultMessage: 'The time to answer {buyerName} is over',
  description: 'Tells a seller how a return stands',
});

export const expiredClaimMessage = defineMessage<ClaimDeadline>({
  id: 'self-resolution.seller-view-expired-refund.buyer',
  defaultMessage:
    '{stand, select, asked {The buyer has asked Lindora for help.} over {The buyer could ask Lindora for help until {expirationDate}.} other {The buyer can ask Lindora for help until {expirationDate}.}}',
  description: 'Tells a seller what can still follow. The moment is written as 1:30 PM, Jan 5',
});
