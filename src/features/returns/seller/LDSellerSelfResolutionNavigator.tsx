import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ReasonProvider } from '../useReason';
import { SellerAcceptedRefundScreen } from './SellerAcceptedRefundScreen';
import { SellerDeclinedRefundScreen } from './SellerDeclinedRefundScreen';
import { SellerRefundRequestScreen } from './SellerRefundRequestScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.BuyerRequestedRefund]: { screen: SellerRefundRequestScreen, options },
  // An accepted refund can't be declined any more: nothing leads back.
  [LDNavigableRoute.SellerAcceptedRefund]: {
    screen: SellerAcceptedRefundScreen,
    options: { ...options, gestureEnabled: false },
  },
  [LDNavigableRoute.SellerDeclinedRefund]: { screen: SellerDeclinedRefundScreen, options },
});

/** Screens for a seller whose buyer wants the money back. */
export const LDSellerSelfResolutionNavigator = () => (
  <ReasonProvider>
    <Stack.Navigator>{screens}</Stack.Navigator>
  </ReasonProvider>
);
