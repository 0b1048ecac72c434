import { defineMessage, defineMessages } from 'react-intl';

export const inspectMessages = defineMessages({
  title: {
    id: 'self-resolution.inspect.title',
    defaultMessage: 'Your item',
    description: 'Title of the page about a parcel that has arrived',
  },
  helpTitle: {
    id: 'self-resolution.inspect.help-title',
    defaultMessage: 'Is it as described?',
    description: 'Heading below the picture of an item under a magnifying glass',
  },
  refundButton: {
    id: 'self-resolution.inspect.refund-button',
    defaultMessage: 'Request refund',
    description: 'For a buyer who isn’t content',
  },
  noRefundButton: {
    id: 'self-resolution.inspect.no-refund-button',
    defaultMessage: 'Looks good',
    description: 'For a buyer who is content. After that nothing can be returned',
  },
  requestedStatus: {
    id: 'self-resolution.buyer-requested-refund.status',
    defaultMessage: 'You’ve asked for a refund',
    description: 'Tells a buyer how a return stands',
  },
  refundTotal: {
    id: 'self-resolution.buyer-requested-refund.refund-total',
    defaultMessage: 'Refund',
    description: 'Stands left of an amount',
  },
  requestDate: {
    id: 'self-resolution.buyer-requested-refund.request-date',
    defaultMessage: 'Requested',
    description: 'Stands left of a day',
  },
  sellerDecision: {
    id: 'self-resolution.buyer-requested-refund.seller-decision',
    defaultMessage: 'Seller answers by',
    description: 'Stands left of a time and a day',
  },
  whatsNext: {
    id: 'self-resolution.buyer-requested-refund.next-button',
    defaultMessage: 'What happens next?',
    description: 'Leads to a help page',
  },
  acceptedStatus: {
    id: 'self-resolution.buyer-accepted-refund.status',
    defaultMessage: 'The seller takes it back',
    description: 'Tells a buyer how a return stands',
  },
  acceptedMoney: {
    id: 'self-resolution.buyer-accepted-refund.money',
    defaultMessage: 'You get your money as soon as the seller has it.',
    description: 'Tells a buyer what follows when they send an item back',
  },
  declinedStatus: {
    id: 'self-resolution.buyer-declined-refund.status',
    defaultMessage: 'The seller doesn’t take it back',
    description: 'Tells a buyer how a return stands',
  },
  unansweredStatus: {
    id: 'self-resolution.buyer-unanswered-refund.status',
    defaultMessage: 'The seller hasn’t answered in time',
    description: 'Tells a buyer how a return stands',
  },
  notSentBackStatus: {
    id: 'self-resolution.buyer-failed-to-ship.status',
    defaultMessage: 'It wasn’t sent back in time',
    description: 'Tells a buyer how a return ended',
  },
  closedStatus: {
    id: 'self-resolution.inspection-closed.status',
    defaultMessage: 'You’re happy with it',
    description: 'Tells a buyer how a return stands',
  },
  closedNoRefund: {
    id: 'self-resolution.inspection-closed.no-refund',
    defaultMessage: 'You’ve said that it looks good, so it can’t be returned any more.',
    description: 'Tells a buyer how a return stands',
  },
  expiredLearnMore: {
    id: 'self-resolution.inspect-window-expired.learn-more',
    defaultMessage: 'Learn more about purchase protection',
    description: 'Leads to a help page',
  },
  expiredPassed: {
    id: 'self-resolution.inspect-window-expired.window-passed',
    defaultMessage: 'The seller has been paid. You can still write to them if something is wrong. ',
    description:
      'What a buyer can do when the time to return an item is over. A link to the seller follows, so it ends with a blank',
  },
  writeToSeller: {
    id: 'self-resolution.inspect-window-expired.write',
    defaultMessage: 'Message the seller',
    description: 'Link that opens the conversation about an item that can’t be returned any more',
  },
  claimStatus: {
    id: 'self-resolution.claim-submitted.status',
    defaultMessage: 'We’re looking into it',
    description: 'Tells a buyer that the marketplace decides now',
  },
  claimEmail: {
    id: 'self-resolution.claim-submitted.email',
    defaultMessage: 'You’ll hear from us by email within a few days.',
    description: 'Tells a buyer what follows a claim',
  },
});

export const inspectByMessage = defineMessage<{ inspectByDate: string }>({
  id: 'self-resolution.inspect.window',
  defaultMessage: 'Inspect it by {inspectByDate}',
  description: 'The day is written as Sun, Jan 5',
});

export const eligibilityMessage = defineMessage<{ eligibilityDate: string }>({
  id: 'self-resolution.inspect.window-subtext',
  defaultMessage: 'You can ask for a refund until {eligibilityDate}.',
  description: 'The moment is written as 1:30 PM, Sun, Jan 5',
});

export const inspectionHelpMessage = defineMessage<{ pluralizedWindow: string }>({
  id: 'self-resolution.inspect.help-text',
  defaultMessage:
    'Look at it from all sides and try it out. After {pluralizedWindow} the seller gets the money.',
  description: 'The time is written as 2 days',
});

export const daysMessage = defineMessage<{ count: number }>({
  id: 'self-resolution.day',
  defaultMessage: '{count, plural, one {# day} other {# days}}',
  description: 'How long somebody has for something',
});

export const expiredStatusMessage = defineMessage<{ inspectionWindowDays: number | string }>({
  id: 'self-resolution.inspect-window-expired.status',
  defaultMessage: 'Your {inspectionWindowDays} days are over',
  description: 'Tells a buyer that an item can’t be returned any more',
});

export const expiredDateMessage = defineMessage<{ expirationDate: string }>({
  id: 'self-resolution.inspect-window-expired.expired',
  defaultMessage: 'Ended at {expirationDate}',
  description: 'The moment is written as 1:30 PM, Jan 5',
});

export const expiredExplanationMessage = defineMessage<{ inspectionWindowDays: number | string }>({
  id: 'self-resolution.inspect-window-expired.explanation',
  defaultMessage: 'Shipped items can be returned within {inspectionWindowDays} days after they arrive.',
  description: 'Tells a buyer why an item can’t be returned any more',
});

export const sendBackMessage = defineMessage<{ shipDate: string }>({
  id: 'self-resolution.buyer-accepted-refund.ship',
  defaultMessage: 'Send it back by {shipDate}. We’ve sent you the label by email.',
  description: 'Tells a buyer what to do. The day is written as Jan 5',
});

export const askForHelpMessage = defineMessage<{ expirationDate: string }>({
  id: 'self-resolution.buyer-declined-refund.help',
  defaultMessage: 'You can ask Lindora for help until {expirationDate}.',
  description: 'Tells a buyer what they can still do. The moment is written as 1:30 PM, Jan 5',
});
