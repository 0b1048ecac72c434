import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { translate } from '@/config/texts/translate';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { NavigationOptions } from '@/navigation/router/types';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { WebViewLinks } from '@/navigation/url/createWebViewLinks';
import { authMessages } from './auth.messages';
import type { AuthFlowParams } from './originPayload';

const { trackLoginUiEventClick } = LdAnalyticsAuthShared;

export function openTerms(screen: AuthScreen, links: WebViewLinks, originScreenRoute?: string) {
  trackLoginUiEventClick(screen, AuthScreenElement.TermsOfService, originScreenRoute);
  LDCommonNavs.presentWebView(links.LindoraTerms, translate(authMessages.terms));
}

export function openPrivacyPolicy(screen: AuthScreen, links: WebViewLinks, originScreenRoute?: string) {
  trackLoginUiEventClick(screen, AuthScreenElement.PrivacyPolicy, originScreenRoute);
  LDCommonNavs.presentWebView(links.LindoraPrivacy, translate(authMessages.privacyPolicy));
}

export const openLoginScreen = (originPayload: AuthFlowParams['originPayload']) =>
  LDNavigation.navigateToRoute(LDNavigableRoute.AuthLogin, { originPayload });

export const openAdPreferencesScreen = () =>
  LDNavigation.navigateToRoute(LDNavigableRoute.AdPrivacyPreferencesScreen);

/** Another screen of the sign-in, which knows as well what it is for. Who is quick needn't press twice. */
export const openAuthScreenWithOriginalPayload = (
  route: string,
  params: AuthFlowParams,
  options?: NavigationOptions,
) => LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute(route, params, options));
