import { defineMessage, defineMessages } from 'react-intl';

export const sellerAnswerMessages = defineMessages({
  acceptedTitle: {
    id: 'self-resolution.seller-accepted-refund.title',
    defaultMessage: 'Accepted',
    description: 'Title of the page after a seller has taken an item back',
  },
  acceptedSubtitle: {
    id: 'self-resolution.seller-accepted-refund.subtitle',
    defaultMessage: 'Thanks for making it right',
    description: 'Below the picture of a parcel that comes back',
  },
  labelStep: {
    id: 'self-resolution.seller-accepted-refund.next-step-1',
    defaultMessage: 'We email the buyer a label.',
    description: 'First of three things that happen now',
  },
  moneyStep: {
    id: 'self-resolution.seller-accepted-refund.next-step-3',
    defaultMessage: 'When it has arrived, the buyer gets the money back.',
    description: 'Last of three things that happen now',
  },
  declinedTitle: {
    id: 'self-resolution.seller-declined-refund.title',
    defaultMessage: 'Decline request',
    description: 'Title of the page on which a seller says why an item isn’t taken back',
  },
  declinedPrompt: {
    id: 'self-resolution.seller-declined-refund.input-title',
    defaultMessage: 'Why are you declining?',
    description: 'Names the field in which a seller gives the reason',
  },
  declinedHelp: {
    id: 'self-resolution.seller-declined-refund.input-description',
    defaultMessage: 'The buyer reads this.',
    description: 'Below the field in which a seller gives the reason',
  },
  declinedSend: {
    id: 'self-resolution.seller-declined-refund.button',
    defaultMessage: 'Decline request',
    description: 'Tells the buyer that there is no refund',
  },
});

export const sentBackStepMessage = defineMessage<{ shipDate: string }>({
  id: 'self-resolution.seller-accepted-refund.next-step-2',
  defaultMessage: 'The buyer sends it back by {shipDate}.',
  description: 'Second of three things that happen now. The day is written as Jan 5',
});

export const claimWindowMessage = defineMessage<{ buyerProtectionClaimWindowDays: number | string }>({
  id: 'self-resolution.seller-declined-refund.footer',
  defaultMessage: 'The buyer then has {buyerProtectionClaimWindowDays} days to ask Lindora for help.',
  description: 'Tells a seller what can follow',
});
