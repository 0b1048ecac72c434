import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AccountPhontNumberScreen } from './AccountPhontNumberScreen';
import { EmailChallengeInfoScreen } from './EmailChallengeInfoScreen';
import { EmailChallengeScreen } from './EmailChallengeScreen';
import { OTPChallengeScreen } from './OTPChallengeScreen';

const Stack = createStackNavigator();
const options = FullScreenModalOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.OTPChallenge]: { screen: OTPChallengeScreen, options },
  [LDNavigableRoute.EmailChallengeInfo]: { screen: EmailChallengeInfoScreen, options },
  [LDNavigableRoute.AccountPhoneNumber]: { screen: AccountPhontNumberScreen, options },
  [LDNavigableRoute.EmailChallenge]: { screen: EmailChallengeScreen, options },
});

/** Confirms a change to the account with a one-time code, by phone or by e-mail. */
export const LDAccountMFANavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
