import { StackActions } from '@react-navigation/native';
import type { AuthScreenContext } from '@/analytics/auth/authNames';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountVerificationRoute, type PhoneVerificationReason } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { Verification } from './verification';

/** The ways between the screens that verify who somebody is. */
export function useAccountVerificationNavigation() {
  const navigation = useStackNavigation();
  const { navigateToHelpCenter, navigateToHelpArticle } = useHelpCenterNavigation();
  const email = useCurrentUser().user?.account?.email ?? undefined;
  return {
    navigateToVerifyPhone: (params?: PhoneVerificationReason) =>
      navigation.navigate(AccountVerificationRoute.VerifyPhone, params),
    navigateToEnterCode: (params: ParamsOf<typeof AccountVerificationRoute.EnterCode>) =>
      navigation.navigate(AccountVerificationRoute.EnterCode, params),
    /** Phone number and code are behind the user then: the way back leads to where they began. */
    navigateToAccountVerificationStatus: (params: { verificationType?: Verification }) => {
      if (navigation.getState().routes.at(-1)?.name === AccountVerificationRoute.EnterCode) {
        navigation.dispatch(StackActions.pop(2));
      }
      navigation.navigate(AccountVerificationRoute.AccountVerificationStatus, params);
    },
    navigateToAccountVerificationCompleted: () =>
      navigation.replace(AccountVerificationRoute.AccountVerificationCompleted),
    navigateToHelpCenter,
    navigateToLearnMore: () => navigateToHelpArticle(HelpArticleId.VerifyPhoneWhatsThis),
    navigateToCertaloVerification: () => LDNavigation.navigateToRoute(LDNavigableRoute.CertaloVerify),
    navigateToEmailVerification: (params?: { context?: AuthScreenContext }) =>
      LDNavigation.navigateToRoute(LDNavigableRoute.VerifyEmail, { email, context: params?.context }),
    navigateToAddProfilePhoto: () => LDNavigation.navigateToRoute(LDNavigableRoute.ProfileImageStack),
  };
}
