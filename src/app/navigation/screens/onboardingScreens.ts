import {
  BottomSheetModalOptions,
  FullScreenModalOptions,
  firstScreenOptions,
  OnboardingStepOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { ActivationActionPaths, ActivationRoute, OnboardingRoute } from '@/navigation/routes/onboarding';
import { FilterRoute } from '@/navigation/routes/search';

/** The first start, and what newcomers are asked. */
export const onboardingScreens: ScreenTable = {
  [OnboardingRoute.OnboardingSearchLocation]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/OnboardingSearchLocationScreen').then(
        (module) => module.OnboardingSearchLocationScreen,
      ),
    options: firstScreenOptions,
  },
  [OnboardingRoute.OnboardingPushNotification]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/push/OnboardingPushNotificationScreen').then(
        (module) => module.OnboardingPushNotificationScreen,
      ),
    options: OnboardingStepOptions,
  },
  [OnboardingRoute.OnboardingPushNotificationOptedOut]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/push/OnboardingPushNotificationOptedOutScreen').then(
        (module) => module.OnboardingPushNotificationOptedOutScreen,
      ),
    options: OnboardingStepOptions,
  },
  [OnboardingRoute.OnboardingBuyerInterestSelection]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/interests/OnboardingBuyerInterestSelectionScreen').then(
        (module) => module.OnboardingBuyerInterestSelectionScreen,
      ),
    options: OnboardingStepOptions,
  },
  [ActivationRoute.SellerTutorial]: {
    signedOut: true,
    load: () =>
      import('@/features/seller-tutorial/SellerTutorialScreen').then((module) => module.SellerTutorialScreen),
    address: { path: ActivationActionPaths.SellerTutorial },
    options: FullScreenModalOptions,
  },
  [ActivationRoute.UserInterestSelection]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/interests/UserInterestSelectionScreen').then(
        (module) => module.UserInterestSelectionScreen,
      ),
    address: { path: ActivationActionPaths.UserInterestSelection },
    options: FullScreenModalOptions,
  },
  [FilterRoute.AddProfileLocation]: {
    load: () =>
      import('@/features/profile-location/AddProfileLocationScreen').then(
        (module) => module.AddProfileLocationScreen,
      ),
    options: BottomSheetModalOptions,
  },
};
