import { defineMessage, defineMessages } from 'react-intl';

export const answerOfferMessages = defineMessages({
  title: {
    id: 'accept_decline_offer_screen.title',
    defaultMessage: 'Offer',
    description: 'Title of the page on which buyer and seller look at an offer',
  },
  sellerAccepted: {
    id: 'accept_decline_offer_screen.seller-status.seller-accepted-offer',
    defaultMessage: 'You’ve accepted this offer.',
    description: 'Tells a seller how an offer stands',
  },
  sellerRejected: {
    id: 'accept_decline_offer_screen.seller-status.seller-rejected-offer',
    defaultMessage: 'You’ve declined this offer.',
    description: 'Tells a seller how an offer stands',
  },
  canceled: {
    id: 'accept_decline_offer_screen.cancelled-offer',
    defaultMessage: 'This offer has been canceled.',
    description: 'Tells buyer or seller how an offer stands',
  },
  buyerRejected: {
    id: 'accept_decline_offer_screen.buyer-status.seller-rejected-offer',
    defaultMessage: 'The seller has declined your offer. You haven’t been charged.',
    description: 'Tells a buyer how an offer stands',
  },
  buyerCanceled: {
    id: 'accept_decline_offer_screen.buyer-status.buyer-canceled-offer',
    defaultMessage: 'You’ve canceled this offer. You haven’t been charged.',
    description: 'Tells a buyer how an offer stands',
  },
  reviewInfo: {
    id: 'accept_decline_offer_screen.buyer-review-info-text-part1',
    defaultMessage: 'You’re only charged if the seller accepts. Then it’s sent within three days.',
    description: 'Tells a buyer what follows an offer',
  },
  shippingInfo: {
    id: 'accept_decline_offer_screen.buyer-review-info-text-part2',
    defaultMessage: 'How does shipping work? ',
    description: 'A link to a help page follows, so it ends with a blank',
  },
  prepaidLabel: {
    id: 'accept_decline_offer_screen.prepaid_label_text',
    defaultMessage: 'We’ve sent you a prepaid label by email.',
    description: 'Tells a seller how to send what was sold',
  },
  sendWithinDays: {
    id: 'accept_decline_offer_screen.send_within_days_text',
    defaultMessage: 'Send it within three days.',
    description: 'Tells a seller how to send what was sold',
  },
  decline: {
    id: 'accept_decline_offer_screen.decline_button_text',
    defaultMessage: 'Decline',
    description: 'Turns down an offer',
  },
  accept: {
    id: 'accept_decline_offer_screen.accept_button_text',
    defaultMessage: 'Accept',
    description: 'Takes an offer',
  },
  cancelOffer: {
    id: 'accept_decline_offer_screen.cancel-offer-button-text',
    defaultMessage: 'Cancel offer',
    description: 'Takes back an offer that the seller hasn’t answered yet',
  },
  viewReceipt: {
    id: 'accept_decline_offer_screen.view-receipt-button-text',
    defaultMessage: 'View receipt',
    description: 'Shows what was paid',
  },
  declineTitle: {
    id: 'accept_decline_offer_screen.decline-confirm-dialog.title',
    defaultMessage: 'Decline this offer?',
    description: 'Asks a seller before an offer is turned down',
  },
  declineBody: {
    id: 'accept_decline_offer_screen.decline-confirm-dialog.body',
    defaultMessage: 'The buyer is told, and can make you another one.',
    description: 'Asks a seller before an offer is turned down',
  },
  declineAffirm: {
    id: 'accept_decline_offer_screen.decline-confirm-dialog.affirm',
    defaultMessage: 'Decline',
    description: 'Turns down an offer',
  },
  declineReject: {
    id: 'accept_decline_offer_screen.decline-confirm-dialog.reject',
    defaultMessage: 'Keep it',
    description: 'Leaves an offer open',
  },
  declining: {
    id: 'accept_decline_offer_screen.declining_offer',
    defaultMessage: 'Declining',
    description: 'Shown while an offer is being turned down',
  },
  cancelTitle: {
    id: 'accept_decline_offer_screen.buyer-cancel-confirm-dialog.title',
    defaultMessage: 'Cancel your offer?',
    description: 'Asks a buyer before an offer is taken back',
  },
  cancelBody: {
    id: 'accept_decline_offer_screen.buyer-cancel-confirm-dialog.body',
    defaultMessage: 'The seller is told. You haven’t been charged.',
    description: 'Asks a buyer before an offer is taken back',
  },
  cancelAffirm: {
    id: 'accept_decline_offer_screen.buyer-cancel-confirm-dialog.affirm',
    defaultMessage: 'Cancel offer',
    description: 'Takes back an offer',
  },
  cancelReject: {
    id: 'accept_decline_offer_screen.buyer-cancel-confirm-dialog.reject',
    defaultMessage: 'No',
    description: 'Leaves an offer open',
  },
  canceling: {
    id: 'accept_decline_offer_screen.cancel-offer-loading',
    defaultMessage: 'Canceling your offer',
    description: 'Shown while an offer is being taken back',
  },
  canceledNow: {
    id: 'accept_decline_offer_screen.cancel-offer-success',
    defaultMessage: 'Offer canceled',
    description: 'Shown for a moment when an offer has been taken back',
  },
  agreementBefore: {
    id: 'accept_decline_offer_screen.you_agree_to_policy_text_part1',
    defaultMessage: 'By accepting you agree to our ',
    description: 'The link "shipping policy" follows, so it ends with a blank',
  },
  policy: {
    id: 'shipping_offer_screen.accept_term_condition_text_part_2',
    defaultMessage: 'shipping policy',
    description: 'Link within "By accepting you agree to our shipping policy."',
  },
  agreementAfter: {
    id: 'accept_decline_offer_screen.you_agree_to_policy_text_part3',
    defaultMessage: '.',
    description: 'Ends "By accepting you agree to our shipping policy."',
  },
});

export const showItemMessage = defineMessage<{ title: string }>({
  id: 'accept_decline_offer_screen.show-item',
  defaultMessage: 'See {title}',
  description: 'What a screen reader says of the picture that leads to the item',
});
