import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PromotionFTUEScreenOne } from './PromotionFTUEScreenOne';
import { PromotionFTUEScreenTwo } from './PromotionFTUEScreenTwo';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.PromotionFTUEScreenOne]: { screen: PromotionFTUEScreenOne, options },
  [LDNavigableRoute.PromotionFTUEScreenTwo]: { screen: PromotionFTUEScreenTwo, options },
});

/** Explains how promoting works. */
export const LDSellFasterFTUENavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
