import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ComponentType, type FunctionComponent, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useHasAuthTokens } from '@/state/session/session';

/**
 * Shows a screen only to signed-in people. Others are sent to the sign-in and find the screen afterwards, as it was
 * asked for; who declines is back where they were.
 */
export function withAuth<Props extends object>(Component: ComponentType<Props>): FunctionComponent<Props> {
  function WithAuthComponent(props: Props) {
    const isSignedIn = useSignInGuard();
    return isSignedIn ? <Component {...props} /> : <View testID="WithAuthBlankScreen" style={{ flex: 1 }} />;
  }
  WithAuthComponent.displayName = `withAuth(${Component.displayName || Component.name || 'ComponentWithAuth'})`;
  return WithAuthComponent;
}

/** The screen that a declined sign-in led back to. If it is guarded as well, it doesn't ask a second time. */
let leftFor: string | undefined;

function useSignInGuard(): boolean {
  const isSignedIn = useHasAuthTokens();
  const isFocused = useIsFocused();
  const route = useRoute();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigateToAuth } = useAuthNavigation();
  const hasAsked = useRef(false);

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    // A screen opened by a link may have nothing below it: go to Home.
    else navigation.navigate(CoreRoute.RootBottomTab, { screen: CoreRoute.HomeStackNavigator });
    leftFor = navigationRef.getCurrentRoute()?.key;
  };

  const guard = useEffectEvent(() => {
    const hasDeclined = hasAsked.current || leftFor === route.key;
    leftFor = undefined;
    hasAsked.current = !isSignedIn && !hasDeclined;
    if (hasAsked.current) navigateToAuth({ redirect: route });
    else if (!isSignedIn) leave();
  });
  useEffect(() => {
    if (!isFocused || isSignedIn) return;
    // Sign-in opens a moment later: both screens at once would be one entry of the browser's history.
    const timer = setTimeout(guard);
    return () => clearTimeout(timer);
  }, [isFocused, isSignedIn]);

  return isSignedIn;
}
