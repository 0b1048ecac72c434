import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { AuthScreenContext } from '@/analytics/auth/authNames';
import { formatPhoneNumber } from '@/config/format/phone';
import type { User } from '@/domain/session/AuthUserProvider';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { identityCheck } from '@/platform/services/identityCheck';
import { accountSettingsMessages as messages } from './accountSettings.messages';
import { ProfileLocationRow } from './ProfileLocationRow';
import { SettingsRow } from './SettingsRow';

/** What the marketplace knows of the user, each with the way to change it. */
export function PersonalRows({ user: { profile, account } }: { user: User }) {
  const name = profile?.name ?? '';
  const email = account?.email ?? '';
  // A number that nobody has confirmed counts as none.
  const phoneNumber = profile?.isPhoneNumberVerified ? formatPhoneNumber(profile.phoneNumber) : '';
  return (
    <>
      <SettingsRow
        label={name}
        action={commonActions.edit}
        route={LDNavigableRoute.UpdateName}
        params={{ name }}
        element={AccountSettingsScreenElement.Name}
        testId="name"
      />
      <SettingsRow
        label={phoneNumber || messages.phone}
        action={phoneNumber ? commonActions.edit : commonActions.add}
        route={AccountVerificationRoute.VerifyPhone}
        params={{
          context: phoneNumber ? AuthScreenContext.PhoneNumberChange : AuthScreenContext.PhoneNumberAdd,
        }}
        testId="phone"
      />
      <SettingsRow
        label={email || messages.email}
        action={profile?.isEmailVerified ? commonActions.edit : messages.verifyAction}
        route={LDNavigableRoute.VerifyEmail}
        params={{
          email,
          verified: profile?.isEmailVerified ?? false,
          context: AuthScreenContext.ExistingUser,
        }}
        element={AccountSettingsScreenElement.Email}
        testId="email"
      />
      <SettingsRow
        label={messages.password}
        action={commonActions.edit}
        route={LDNavigableRoute.AccountPasswordChange}
        element={AccountSettingsScreenElement.ChangePassword}
        testId="password"
      />
      <ProfileLocationRow label={profile?.location?.publicName} />
      {identityCheck.isAvailable && (
        <SettingsRow
          label={messages.identity}
          route={LDNavigableRoute.CertaloVerify}
          element={AccountSettingsScreenElement.Certalo}
          testId="identity"
        />
      )}
    </>
  );
}
