import { route } from './route';

export const PremiumRoute = {
  PremiumSubscriptionLandingPage: '/premium-subscription-landing-page',
  PremiumEarlyAccessPopUp: '/premium-early-access-popup',
  PremiumPurchaseConfirmationModal: '/purchase-confirmation',
  ManagePremium: '/manage-premium',
} as const;

export const PremiumActionPath = {
  PremiumSubscriptionLandingPage: 'promoted-products/premium/subscription',
} as const;

export const PaywallRoute = {
  Paywall: '/paywall',
  PaywallSubscription: '/paywall/:categoryId',
  PaywallFullOptions: '/paywall/full-options',
  UpgradeAccount: '/upgrade-account',
  ForceUpsell: '/force-upsell',
} as const;

export const AdsRoute = {
  InterstitialAd: route<{ interstitialLocation: string; originScreen: string }>('/interstitial-ad'),
  OfferWall: 'OfferWall',
  AdPrivacyPrompt: '/ad-privacy-prompt',
} as const;

export const AdsActionPath = { OfferWall: 'offer-wall' } as const;
