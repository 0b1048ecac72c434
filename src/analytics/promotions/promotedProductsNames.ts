/*
 * Holds the event, screen and element names for premium and promoted products;
 * usePromotedAnalytics takes its event and element names from here.
 */
import { ownNames } from '../ownNames';

export const PromotedProductsEventType = {
  PremiumUIEvent: 'premium_ui_event',
  PremiumSubPurchaseEvent: 'premium_subscription_purchased',
} as const;

/**
 * Kept apart from PromotedProductsEventType because this name goes to the live event client as its
 * type, not to logEvent.
 */
export const PromotedProductsNRTEventType = { SellFasterCTA: 'com.lindora.v2.VantaroClickEvent' } as const;

export const PromotedProductsScreenNames = ownNames(
  'ManagePremiumScreen',
  'PremiumLandingPage',
  'PremiumLandingPageUnauthenticated',
  'PremiumPurchaseConfirmationScreen',
  'PromotedCarouselInfoScreen',
);

export const PromotedProductsElementName = ownNames(
  'LearnMorePremium',
  'PurchasePremium',
  'LindoraTerms',
  'PrivacyPolicy',
  'GoToSelling',
  'PremiumBanner',
  'PremiumAccountEntryPoint',
);
