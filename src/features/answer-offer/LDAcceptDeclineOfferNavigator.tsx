import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AcceptDeclineOfferScreen } from './AcceptDeclineOfferScreen';
import { ShippingSellerConfirmScreen } from './ShippingSellerConfirmScreen';
import { ShippingTimeToShip } from './ShippingTimeToShip';

const Stack = createStackNavigator();
const options = FullScreenModalOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.AcceptDeclineOffer]: { screen: AcceptDeclineOfferScreen, options },
  [LDNavigableRoute.ShippingSellerConfirm]: { screen: ShippingSellerConfirmScreen, options },
  // Swiping back is off: an item that has been sold can't be declined any more.
  [LDNavigableRoute.ShippingTimeToShip]: {
    screen: ShippingTimeToShip,
    options: { ...options, gestureEnabled: false },
  },
});

/** Where both sides look at an offer for a shipped item, and the seller answers it. */
export const LDAcceptDeclineOfferNavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
