import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { PromotedSell2xFasterRoute } from '@/navigation/routes/selling';
import { DailySellFasterScreen } from './DailySellFasterScreen';
import { SellFasterAltScreen } from './SellFasterAltScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [PromotedSell2xFasterRoute.Subscriptions]: { screen: SellFasterAltScreen, options },
  [PromotedSell2xFasterRoute.DailySellFaster]: { screen: DailySellFasterScreen, options },
});

/** The other way to promote a listing: an experiment decides who gets it. */
export const Sell2xFasterNavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
