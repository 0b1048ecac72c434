import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { InlineChallengeCongratsScreen } from './InlineChallengeCongratsScreen';
import {
  InlineChallengeCoordinatorProvider,
  type InlineChallengeParams,
} from './InlineChallengeCoordinatorProvider';
import { InlineChallengeLandingScreen } from './InlineChallengeLandingScreen';
import { InlineChallengeOTPInputScreen } from './InlineChallengeOTPInputScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.InlineChallengeLanding]: {
    signedOut: true,
    screen: InlineChallengeLandingScreen,
    options,
  },
  [LDNavigableRoute.InlineChallengeOTPInput]: {
    signedOut: true,
    screen: InlineChallengeOTPInputScreen,
    options,
  },
  [LDNavigableRoute.InlineChallengeCongrats]: {
    signedOut: true,
    screen: InlineChallengeCongratsScreen,
    options: { ...options, gestureEnabled: false },
  },
});

/** Asks for a one-time code on top of whatever needs it. */
export const InlineChallengeNavigator = () => (
  <InlineChallengeCoordinatorProvider {...useRouteParams<InlineChallengeParams>()}>
    <Stack.Navigator initialRouteName={LDNavigableRoute.InlineChallengeLanding}>{screens}</Stack.Navigator>
  </InlineChallengeCoordinatorProvider>
);
