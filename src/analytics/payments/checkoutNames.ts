import { ownNames, type ValueOf } from '../ownNames';

export const CheckoutFlowEventName = {
  BuyerOfferFlowUIEvent: 'buyer_offer_flow_ui_event',
  BuyerAskFlowUIEvent: 'buyer_ask_flow_ui_event',
  ShippingUIEvent: 'shipping_ui_event',
  PaymentsUIEvent: 'payments_ui_event',
  SellerOfferFlowUIEvent: 'seller_offer_flow_ui_event',
  SellerAcceptedOffer: 'seller_accepted_offer',
  SellerDeclinedOffer: 'seller_declined_offer',
  CompletedBuyerShippingFlow: 'completed_buyer_shipping_flow',
} as const;

/** Completed purchases, by whether a merchant or a private person sold. */
export const GoogleAdAttributionEventName = {
  B2C: 'completed_buyer_pro_purchase',
  C2C: 'completed_buyer_shipping_purchase',
} as const;
export type GoogleAdAttributionEventName = ValueOf<typeof GoogleAdAttributionEventName>;

export const CheckoutFlowScreenName = ownNames(
  'BuyerMakeOfferReview',
  'BuyNowReview',
  'BuyerReviewMakeOfferAfterConfirm',
  'BuyerMakeOffer',
  'AddShippingInfo',
  'BuyerAsk',
  'BuyerMakeOfferToMerchantReview',
  'SellerAcceptOrDeclineOffer',
  'SellerConfirmAcceptOffer',
  'TimeToShip',
  'SellerAcceptedViewOfferAgain',
  'SellerDeclinedViewOfferAgain',
  'SellerEditsReturnAddress',
);
export type CheckoutFlowScreenName = ValueOf<typeof CheckoutFlowScreenName>;

export const CheckoutFlowElementName = ownNames(
  'Cancel',
  'EditAddress',
  'AddAddress',
  'EditPayment',
  'AddPayment',
  'EditPrice',
  'PurchaseProtectionLearnMore',
  'ConfirmOffer',
  'CancelOffer',
  'TermsOfService',
  'ItemDetail',
  'PaymentMethod',
  'Save',
  'LearnMore',
  'DifferentCardDialogue',
  'Ok',
  'MakeOffer',
  'ShipToMe',
  'UserProfile',
  'Help',
  'MessagePill',
  'Back',
  'Send',
  'Accept',
  'Decline',
  'ViewReceipt',
  'GotIt',
  'Close',
  'No',
);
export type CheckoutFlowElementName = ValueOf<typeof CheckoutFlowElementName>;

export const ReceiptScreenName = ownNames('B2CBuyerReceipt');

export const ReceiptElementName = ownNames(
  'ItemDetail',
  'UserProfile',
  'Back',
  'RateSeller',
  'RequestRefund',
  'PurchaseProtectionLearnMore',
  'TermsOfService',
  'Help',
  'TrackPackage',
  'ContactSeller',
  'OrderNumber',
);
export type ReceiptElementName = ValueOf<typeof ReceiptElementName>;
