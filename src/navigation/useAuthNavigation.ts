import type { Route } from '@react-navigation/native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useStackNavigation } from './useStackNavigation';

/** How the sign-in goes on. Without any of them it leads back to where it was asked for. */
export interface SignInParams {
  /** Runs once somebody is signed in and the sign-in has closed. */
  onSuccessfulAuth?: () => void;
  /** Screen to show after signing in. */
  redirect?: Route<string, object | undefined>;
}

/** Leads from any screen to the sign-in. */
export function useAuthNavigation() {
  const navigation = useStackNavigation();
  return {
    /** Takes no lock of the router: a guarded screen asks while the move to it still holds it. */
    navigateToAuth: (params: SignInParams = {}) =>
      navigation.navigate(LDNavigableRoute.AuthStack, { screen: LDNavigableRoute.AuthLanding, params }),
    navigateToAdsSettings: () => LDNavigation.navigateToRoute(LDNavigableRoute.AdPrivacyPreferencesScreen),
  };
}
