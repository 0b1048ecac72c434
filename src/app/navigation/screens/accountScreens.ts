import {
  BottomSheetModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import {
  AccountSettingsRoute,
  AccountVerificationActionPath,
  AccountVerificationRoute,
  LegalPoliciesRoute,
  NotificationPreferenceActionPath,
  NotificationPreferenceRoute,
} from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** The own account and its settings. */
export const accountScreens: ScreenTable = {
  [LDNavigableRoute.Account]: {
    load: () => import('@/features/account/AccountScreen').then((module) => module.AccountScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AccountSettings]: {
    load: () =>
      import('@/features/account/settings/AccountSettingScreen').then(
        (module) => module.AccountSettingScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.UpdateName]: {
    load: () =>
      import('@/features/account-name-password/UpdateNameScreen').then((module) => module.UpdateNameScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.ProfileImageStack]: {
    load: () =>
      import('@/features/profile-image/LDProfileImageSelectionStackNavigator').then(
        (module) => module.LDProfileImageSelectionStackNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AccountPasswordChange]: {
    load: () =>
      import('@/features/account-name-password/AccountPasswordChangeScreen').then(
        (module) => module.AccountPasswordChangeScreen,
      ),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.VerifyPhone]: {
    load: () =>
      import('@/features/verify-phone/VerifyPhoneScreen').then((module) => module.VerifyPhoneScreen),
    address: { path: AccountVerificationActionPath.VerifyPhone, query: ['challengeId'] },
    options: PushPopStackAnimationOptions,
  },
  [AccountVerificationRoute.EnterCode]: {
    load: () => import('@/features/verify-phone/EnterCodeScreen').then((module) => module.EnterCodeScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.VerifyEmail]: {
    load: () =>
      import('@/features/verify-email/VerifyEmailScreen').then((module) => module.VerifyEmailScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AccountChallengeStack]: {
    load: () =>
      import('@/features/account-codes/LDAccountMFANavigator').then((module) => module.LDAccountMFANavigator),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.AccountVerificationStatus]: {
    load: () =>
      import('@/features/verification-status/AccountVerificationStatusScreen').then(
        (module) => module.AccountVerificationStatusScreen,
      ),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.AccountVerificationCompleted]: {
    load: () =>
      import('@/features/verification-status/AccountVerificationCompletedScreen').then(
        (module) => module.AccountVerificationCompletedScreen,
      ),
    options: FullScreenModalOptions,
  },
  [LegalPoliciesRoute.TermsAndPolicies]: {
    signedOut: true,
    load: () =>
      import('@/features/terms/TermsAndPoliciesScreen').then((module) => module.TermsAndPoliciesScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.CertaloVerify]: {
    load: () =>
      import('@/features/identity-verification/CertaloVerifyScreen').then(
        (module) => module.CertaloVerifyScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.VanityUrl]: {
    load: () =>
      import('@/features/profile-link/AccountVanityUrlScreen').then(
        (module) => module.AccountVanityUrlScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.BlockedUsers]: {
    load: () =>
      import('@/features/blocked-users/BlockedUsersScreen').then((module) => module.BlockedUsersScreen),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.AccountDeactivationDeletionStack]: {
    // Closing an account signs people out before its last screens.
    signedOut: true,
    load: () =>
      import('@/features/account-closing/AccountDeactivationDeletionNavigator').then(
        (module) => module.AccountDeactivationDeletionNavigator,
      ),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.PrivacySettings]: {
    load: () =>
      import('@/features/account/privacy/PrivacySettingsScreen').then(
        (module) => module.PrivacySettingsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [NotificationPreferenceRoute.PreferenceCenter]: {
    load: () =>
      import('@/features/notification-preferences/UserNotificationsPreferencesScreen').then(
        (module) => module.UserNotificationsPreferencesScreen,
      ),
    address: { path: NotificationPreferenceActionPath.PreferenceCenter },
    options: PushPopStackAnimationOptions,
  },
  [NotificationPreferenceRoute.PreferenceModal]: {
    load: () =>
      import('@/features/notification-preferences/NotificationPreferencesModalScreen').then(
        (module) => module.NotificationPreferencesModalScreen,
      ),
    options: BottomSheetModalOptions,
  },
};
