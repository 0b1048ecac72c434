import { useIntl } from 'react-intl';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { BottomSheet } from '@/kit/core/sheet/BottomSheet';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { AutosDataProvider } from './AutosDataProvider';
import { vehicleMessages as messages } from './vehicle.messages';
import {
  YMMSelectionMakeScreen,
  YMMSelectionModelScreen,
  YMMSelectionYearScreen,
} from './YearMakeModelScreens';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.YMMSelectionYear]: { screen: YMMSelectionYearScreen, options },
  [LDNavigableRoute.YMMSelectionMake]: { screen: YMMSelectionMakeScreen, options },
  [LDNavigableRoute.YMMSelectionModel]: { screen: YMMSelectionModelScreen, options },
});

/** Asks for a vehicle in three steps, on a sheet above the flow that wants to know. */
export function YearMakeModelSelectionNavigator() {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen({ wholeFlow: true });
  return (
    <BottomSheet
      portal={false}
      aria-label={formatMessage(messages.yearMakeModel)}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      onClose={() => closeScreen()}
    >
      <AutosDataProvider>
        <Stack.Navigator initialRouteName={LDNavigableRoute.YMMSelectionYear}>{screens}</Stack.Navigator>
      </AutosDataProvider>
    </BottomSheet>
  );
}
