import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { AccountDeactivatedScreen } from './AccountDeactivatedScreen';
import { AccountDeactivationDeletionFormScreen } from './AccountDeactivationDeletionFormScreen';
import { AccountDeactivationDeletionProvider } from './AccountDeactivationDeletionProvider';
import { AccountDeactivationDeletionScreen } from './AccountDeactivationDeletionScreen';
import { AccountDeactivationScreen } from './AccountDeactivationScreen';
import { AccountDeletionScreen } from './AccountDeletionScreen';
import { DeletedAccountScreen } from './DeletedAccountScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [AccountSettingsRoute.AccountDeactivationDeletionForm]: {
    screen: AccountDeactivationDeletionFormScreen,
    options,
  },
  [AccountSettingsRoute.AccountDeactivationDeletion]: { screen: AccountDeactivationDeletionScreen, options },
  [AccountSettingsRoute.AccountDeactivation]: { screen: AccountDeactivationScreen, options },
  [AccountSettingsRoute.AccountDeletion]: { screen: AccountDeletionScreen, options },
  [AccountSettingsRoute.AccountDeactivated]: { signedOut: true, screen: AccountDeactivatedScreen, options },
  [AccountSettingsRoute.DeletedAccount]: { signedOut: true, screen: DeletedAccountScreen, options },
});

/** Closes an account: until the next log-in, or for good. */
export const AccountDeactivationDeletionNavigator = () => (
  <AccountDeactivationDeletionProvider>
    <Stack.Navigator>{screens}</Stack.Navigator>
  </AccountDeactivationDeletionProvider>
);
