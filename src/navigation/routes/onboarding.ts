export const OnboardingRoute = {
  OnboardingSearchLocation: 'OnboardingSearchLocation',
  OnboardingBuyerInterestSelection: 'OnboardingBuyerInterestSelection',
  OnboardingPushNotification: 'OnboardingPushNotification',
  OnboardingPushNotificationOptedOut: 'OnboardingPushNotificationOptedOut',
} as const;

export const ActivationRoute = {
  UserInterestSelection: 'UserInterestSelection',
  SellerTutorial: 'SellerTutorial',
} as const;

export const ActivationActionPaths = {
  UserInterestSelection: '/user-interests',
  SellerTutorial: '/start-selling',
} as const;
