import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';
import { PostFlowItemFormScreen } from '../form/PostFlowItemFormScreen';
import { PostFlowPaywallScreen } from '../paywall/PostFlowPaywallScreen';

const Stack = createStackNavigator();

const options = { ...PushPopStackAnimationOptions, gestureEnabled: false, headerShown: false };

/** Screens of the sheet: the form, and above it the fee. */
export const PhoenixPostFlowStackNavigator = () => (
  <Stack.Navigator initialRouteName={PostflowPhoenixRoute.PostFlowItemForm} screenOptions={options}>
    <Stack.Screen name={PostflowPhoenixRoute.PostFlowItemForm} component={PostFlowItemFormScreen} />
    <Stack.Screen name={PostflowPhoenixRoute.PostFlowPaywall} component={PostFlowPaywallScreen} />
  </Stack.Navigator>
);
