import { ownNames } from '@/analytics/ownNames';

export const PremiumScreenNames = ownNames(
  'ManagePremiumScreen',
  'PremiumLandingPage',
  'PremiumOfferScreen',
  'PremiumPurchaseConfirmationScreen',
);
