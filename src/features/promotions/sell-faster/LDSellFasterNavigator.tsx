import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { SellFasterScreen } from './SellFasterScreen';
import { SellFasterSubscription } from './SellFasterSubscription';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.SellFaster]: { screen: SellFasterScreen, options },
  [LDNavigableRoute.SellFasterSubscription]: { screen: SellFasterSubscription, options },
});

/** Promotes a listing, or sells the subscription that does. */
export const LDSellFasterNavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
