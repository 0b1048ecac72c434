import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ReasonProvider } from '../useReason';
import { InspectListingScreen } from './InspectListingScreen';
import { RequestRefundScreen } from './RequestRefundScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.InspectListing]: { screen: InspectListingScreen, options },
  [LDNavigableRoute.RequestRefund]: { screen: RequestRefundScreen, options },
});

/** Screens for a buyer whose parcel has arrived: to inspect the item, and to ask for a refund. */
export const LDBuyerSelfResolutionNavigator = () => (
  <ReasonProvider>
    <Stack.Navigator>{screens}</Stack.Navigator>
  </ReasonProvider>
);
