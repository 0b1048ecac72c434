import { defineMessage, defineMessages } from 'react-intl';

export const merchantMessages = defineMessages({
  reasonTitle: {
    id: 'self-resolution.merchant-refund-reason.title',
    defaultMessage: 'Request refund',
    description: 'Title of the page on which a buyer chooses what is wrong with an order',
  },
  reasonPrompt: {
    id: 'self-resolution.merchant-refund-reason.prompt',
    defaultMessage: 'What’s wrong?',
    description: 'Heading above the reasons to ask a store for a refund',
  },
  descriptionPrompt: {
    id: 'self-resolution.merchant-refund-description.input-title',
    defaultMessage: 'What happened?',
    description: 'Names the field in which a buyer describes the problem to a store',
  },
  descriptionHelp: {
    id: 'self-resolution.merchant-refund-description.input-description',
    defaultMessage: 'The store reads this.',
    description: 'Below the field in which a buyer describes the problem to a store',
  },
  emailStep: {
    id: 'self-resolution.merchant-refund-description.next-step-1',
    defaultMessage: 'The store answers by email. ',
    description: 'The buyer’s email address follows where it is known, so it ends with a blank',
  },
  photoStep: {
    id: 'self-resolution.merchant-refund-description.next-step-2',
    defaultMessage: 'You can add photos when you answer that email.',
    description: 'What a buyer can do next',
  },
  send: {
    id: 'self-resolution.merchant-refund-description.button',
    defaultMessage: 'Send request',
    description: 'Asks a store for a refund',
  },
  submittedTitle: {
    id: 'self-resolution.merchant-refund-submitted.title',
    defaultMessage: 'Refund request',
    description: 'Title of the page about a request that has been sent',
  },
  submittedStatus: {
    id: 'self-resolution.merchant-refund-submitted.status',
    defaultMessage: 'You’ve asked the store for a refund',
    description: 'Tells a buyer how a request stands',
  },
  amount: {
    id: 'self-resolution.merchant-refund-submitted.amount',
    defaultMessage: 'Order total',
    description: 'Stands left of an amount',
  },
  date: {
    id: 'self-resolution.merchant-refund-submitted.date',
    defaultMessage: 'Requested',
    description: 'Stands left of a day',
  },
  seller: {
    id: 'self-resolution.merchant-refund-submitted.seller',
    defaultMessage: 'Store answers by',
    description: 'Stands left of a time and a day',
  },
  helpContext: {
    id: 'self-resolution.merchant-refund-submitted.enabled-button-context',
    defaultMessage: 'You haven’t found a solution? We help.',
    description: 'Above the button that asks the marketplace for help',
  },
  noHelpYet: {
    id: 'self-resolution.merchant-refund-submitted.disabled-button-context',
    defaultMessage: 'Please wait for the store’s answer. After that we can help.',
    description: 'Above the button that asks the marketplace for help, while it can’t be pressed',
  },
  expiredTitle: {
    id: 'self-resolution.merchant-refund-window-expired.title',
    defaultMessage: 'Refund request',
    description: 'Title of the page for somebody who asks for a refund too late',
  },
  expiredStatus: {
    id: 'self-resolution.merchant-refund-window-expired.status',
    defaultMessage: 'It’s too late for a refund',
    description: 'Tells a buyer how an order stands',
  },
  expiredInfo: {
    id: 'self-resolution.merchant-refund-window-expired.info-1',
    defaultMessage: 'Orders can be returned within 30 days after they arrive. ',
    description: 'A link to the rules follows, so it ends with a blank',
  },
  expiredContact: {
    id: 'self-resolution.merchant-refund-window-expired.info-2',
    defaultMessage: 'You can still write to the store. Many are kinder than our rules.',
    description: 'What a buyer can do who is too late',
  },
  claimTitle: {
    id: 'self-resolution.merchant-bpc-submitted.title',
    defaultMessage: 'Your claim',
    description: 'Title of the page about a claim that the marketplace looks into',
  },
  claimStatus: {
    id: 'self-resolution.merchant-bpc-submitted.status',
    defaultMessage: 'We’re looking into it',
    description: 'Tells a buyer how a claim stands',
  },
  claimNumber: {
    id: 'self-resolution.merchant-bpc-submitted.claim-number',
    defaultMessage: 'Claim number',
    description: 'Stands above the number of a claim',
  },
  claimAmount: {
    id: 'self-resolution.merchant-bpc-submitted.refund-amount',
    defaultMessage: 'Order total',
    description: 'Stands left of an amount',
  },
  claimFiled: {
    id: 'self-resolution.merchant-bpc-submitted.claim-filed',
    defaultMessage: 'Filed',
    description: 'Stands left of a day',
  },
  claimEmailStep: {
    id: 'self-resolution.merchant-bpc-submitted.next-step-1',
    defaultMessage: 'You’ll hear from us by email: ',
    description: 'The buyer’s email address follows, so it ends with a blank',
  },
  claimPhotoStep: {
    id: 'self-resolution.merchant-bpc-submitted.next-step-2',
    defaultMessage: 'Photos help us. Add them when you answer that email.',
    description: 'What a buyer can do next',
  },
  howClaimsWork: {
    id: 'self-resolution.merchant-bpc-submitted.help-button',
    defaultMessage: 'How claims work',
    description: 'Leads to a help page',
  },
  deniedTitle: {
    id: 'self-resolution.merchant-bpc-denied.title',
    defaultMessage: 'Your claim',
    description: 'Title of the page about a claim that the marketplace has turned down',
  },
  deniedNumber: {
    id: 'self-resolution.merchant-bpc-denied.claim-number',
    defaultMessage: 'Claim number',
    description: 'Stands above the number of a claim',
  },
  deniedFiled: {
    id: 'self-resolution.merchant-bpc-denied.claim-filed',
    defaultMessage: 'Filed',
    description: 'Stands left of a day',
  },
  deniedClosed: {
    id: 'self-resolution.merchant-bpc-denied.claim-closed',
    defaultMessage: 'Closed',
    description: 'Stands left of a day',
  },
  deniedStep: {
    id: 'self-resolution.merchant-bpc-denied.next-step',
    defaultMessage: 'We’ve written to you why: ',
    description: 'The buyer’s email address follows, so it ends with a blank',
  },
});

export const expiredMessage = defineMessage<{ expirationDate: string }>({
  id: 'self-resolution.merchant-refund-window-expired.expired',
  defaultMessage: 'Ended at {expirationDate}',
  description: 'The moment is written as 1:30 PM, Sun, Jan 5',
});

export const deniedMessage = defineMessage<{ claimDenialDate: string }>({
  id: 'self-resolution.merchant-bpc-denied.status',
  defaultMessage: 'We couldn’t agree to your claim on {claimDenialDate}',
  description: 'Tells a buyer how a claim ended. The day is written as Sun, Jan 5',
});
