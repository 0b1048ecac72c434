import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { useHideSpinners } from '@/kit/native/status/useHideSpinners';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { ConfirmCurrentEmailLandingScreen } from './ConfirmCurrentEmailLandingScreen';
import { ConfirmCurrentEmailSentScreen } from './ConfirmCurrentEmailSentScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;
const { ConfirmCurrentEmailLanding, ConfirmCurrentEmailSent } = ConfirmCurrentEmailRoute;

const screens = renderScreens(Stack, {
  [ConfirmCurrentEmailLanding]: { signedOut: true, screen: ConfirmCurrentEmailLandingScreen, options },
  [ConfirmCurrentEmailSent]: { signedOut: true, screen: ConfirmCurrentEmailSentScreen, options },
});

/** Has people confirm their e-mail address by a link, on top of whatever needs it. */
export function ConfirmCurrentEmailNavigator() {
  useHideSpinners();
  return <Stack.Navigator initialRouteName={ConfirmCurrentEmailLanding}>{screens}</Stack.Navigator>;
}
