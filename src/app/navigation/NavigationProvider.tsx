import {
  DarkTheme,
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { AppTimingMark, markAppTiming } from '@/analytics/performance/appTiming';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { NOT_AVAILABLE_ROUTE } from '@/frame/NotAvailableScreen';
import { NoNetworkConnectionBanner } from '@/frame/offline/NoNetworkConnectionBanner';
import { useTheme } from '@/kit/core/theme/useTheme';
import { NavigationContext, type NavigationContextValue } from '@/navigation/NavigationContext';
import { navigationRef } from '@/navigation/navigationRef';
import { titleOf } from '@/navigation/screenTitle';
import { splash } from '@/platform/screen/splash';
import { errorReporting } from '@/platform/services/errorReporting';
import { setIsNavigationReady } from '@/state/slices/navigation';
import { store } from '@/state/store';
import { answerBackKey } from './answerBackKey';
import { initializeLDNavigation } from './initializeLDNavigation';
import { openPath, useLinking } from './useLinking';
import { registerVerticals } from './verticals';

initializeLDNavigation();
registerVerticals();
answerBackKey();

const MOVES_TO_SCREENS = ['NAVIGATE', 'PUSH', 'REPLACE'];

function onReady() {
  markAppTiming(AppTimingMark.JSAppLoadingTime);
  store.dispatch(setIsNavigationReady());
  splash.handOver(openPath);
}

/** A move to a screen that this build lacks says so. One back from the first screen has nowhere to go. */
function onUnhandledAction(action: NavigationAction) {
  if (MOVES_TO_SCREENS.includes(action.type)) navigationRef.navigate(NOT_AVAILABLE_ROUTE);
}

export function NavigationProvider({ children }: PropsWithChildren) {
  const { onboardingFlowActive } = useOnboardingFlow();
  const { linking } = useLinking({ shouldDeferDeeplinks: onboardingFlowActive });
  const [routes, setRoutes] = useState<NavigationContextValue>({});

  function onStateChange() {
    const currentRoute = navigationRef.getCurrentRoute();
    setRoutes((shown) => ({ previousRoute: shown.currentRoute, currentRoute }));
    errorReporting.addBreadcrumb({ category: 'navigation', message: currentRoute?.name });
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      navigationInChildEnabled
      onReady={onReady}
      onStateChange={onStateChange}
      onUnhandledAction={onUnhandledAction}
      theme={useContainerTheme()}
      documentTitle={{ formatter: (_options, route) => titleOf(route) }}
    >
      <NoNetworkConnectionBanner />
      <View style={{ flex: 1 }}>
        <NavigationContext value={routes}>{children}</NavigationContext>
      </View>
    </NavigationContainer>
  );
}

function useContainerTheme() {
  const { palette } = useTheme();
  const isDark = palette.type === 'dark';
  return {
    ...(isDark ? DarkTheme : DefaultTheme),
    colors: {
      primary: palette.primary.main,
      background: palette.background.default,
      card: palette.background.default,
      text: palette.text.primary,
      border: palette.divider,
      notification: palette.error.main,
    },
  };
}
