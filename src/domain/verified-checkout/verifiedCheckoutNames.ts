export const AutosVerifiedCheckoutEventName = {
  AutosVerifiedCheckout: 'autos_verified_checkout_ui_event',
} as const;

export const AutosVerifiedCheckoutElementName = {
  CaramelBanner: 'CaramelBanner',
  StartCheckout: 'StartCheckout',
  HowItWorks: 'HowItWorks',
  close: 'Close',
  CaramelLearnMore: 'CaramelLearnMore',
} as const;
export type AutosVerifiedCheckoutElementName =
  (typeof AutosVerifiedCheckoutElementName)[keyof typeof AutosVerifiedCheckoutElementName];
