import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { InspectListingScreen } from './InspectListingScreen';
import { RequestRefundScreen } from './RequestRefundScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.InspectListing]: { screen: InspectListingScreen, options },
  [LDNavigableRoute.RequestRefund]: { screen: RequestRefundScreen, options },
});

/** What a buyer does with a parcel that has arrived. */
export const LDBuyerSelfResolutionNavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
