import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { openPrivacyPolicy, openTerms } from './openAuthScreens';

interface AuthNavigationOptions {
  screen: AuthScreen;
  originScreenRoute?: string;
}

const { trackLoginUiEventClick } = LdAnalyticsAuthShared;

/** The ways that every screen of the sign-in offers. */
export function useLegacyAuthNavigation({ screen, originScreenRoute = '' }: AuthNavigationOptions) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigateToAdsSettings } = useAuthNavigation();
  const links = useSettingsWebViewLinks();
  const closeSignIn = useCloseScreen({ wholeFlow: true });
  return {
    /** The e-mail landing keeps its parameters: it still has to know what the sign-in is for. */
    onBackClick: () => navigation.navigate(LDNavigableRoute.AuthEmailLanding, undefined, { merge: true }),
    onCancelClick: () => {
      trackLoginUiEventClick(screen, AuthScreenElement.Cancel);
      if (navigation.getState().index > 0) LDNavigation.popToTop();
      else closeSignIn();
    },
    onAdPrivacyPress: () => {
      trackLoginUiEventClick(screen, AuthScreenElement.AdPrivacy, originScreenRoute);
      navigateToAdsSettings();
    },
    onPressTos: () => openTerms(screen, links, originScreenRoute),
    onPressPolicy: () => openPrivacyPolicy(screen, links, originScreenRoute),
  };
}
