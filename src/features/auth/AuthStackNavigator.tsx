import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AuthLandingScreen } from './landing/AuthLandingScreen';
import { LoginWithEmailLandingScreen } from './landing/LoginWithEmailLandingScreen';
import { LoginScreen } from './log-in/LoginScreen';
import { MultiFactorAuthScreen } from './log-in/MultiFactorAuthScreen';
import { PasswordResetScreen } from './password-reset/PasswordResetScreen';
import { GetUserEmailScreen } from './sign-up/GetUserEmailScreen';
import { SignupScreen } from './sign-up/SignupScreen';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [LDNavigableRoute.AuthLanding]: {
    signedOut: true,
    screen: AuthLandingScreen,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AuthEmailLanding]: {
    signedOut: true,
    screen: LoginWithEmailLandingScreen,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AuthLogin]: {
    signedOut: true,
    screen: LoginScreen,
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AuthSignup]: {
    signedOut: true,
    screen: SignupScreen,
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AuthMultifactor]: {
    signedOut: true,
    screen: MultiFactorAuthScreen,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PasswordReset]: {
    signedOut: true,
    screen: PasswordResetScreen,
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AuthGetUserEmail]: {
    signedOut: true,
    screen: GetUserEmailScreen,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AdPrivacyPreferencesScreen]: {
    signedOut: true,
    load: () =>
      import('./ad-privacy/AdPrivacyPreferencesScreen').then((module) => module.AdPrivacyPreferencesScreen),
    options: FullScreenModalOptions,
  },
});

/** The sign-in. It covers whatever asked for it, and closes as a whole. */
export const AuthStackNavigator = () => (
  <Stack.Navigator initialRouteName={LDNavigableRoute.AuthLanding}>{screens}</Stack.Navigator>
);
