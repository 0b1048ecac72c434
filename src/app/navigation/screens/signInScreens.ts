import { ForcedFullScreenModalOptions, FullScreenModalOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Signing in and up, codes and terms on the way, and an app that is too old. */
export const signInScreens: ScreenTable = {
  [LDNavigableRoute.AuthStack]: {
    signedOut: true,
    load: () => import('@/features/auth/AuthStackNavigator').then((module) => module.AuthStackNavigator),
    options: FullScreenModalOptions,
    isLikelyNext: true,
  },
  [LDNavigableRoute.Captcha]: {
    signedOut: true,
    load: () => import('@/features/auth/captcha/CaptchaScreen').then((module) => module.CaptchaScreen),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.InlineChallengeStack]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/inline-challenge/InlineChallengeNavigator').then(
        (module) => module.InlineChallengeNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [ConfirmCurrentEmailRoute.ConfirmCurrentEmailStack]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/confirm-email/ConfirmCurrentEmailNavigator').then(
        (module) => module.ConfirmCurrentEmailNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AcceptTermsOfService]: {
    load: () => import('@/features/auth/terms/AcceptTermsScreen').then((module) => module.AcceptTermsScreen),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.JwtTokenRefreshFailed]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/session-ended/JwtTokenRefreshFailedScreen').then(
        (module) => module.JwtTokenRefreshFailedScreen,
      ),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.UpdateApp]: {
    signedOut: true,
    load: () => import('@/features/app-upgrade/ForcedAppUpgrade').then((module) => module.ForcedAppUpgrade),
    options: ForcedFullScreenModalOptions,
  },
};
