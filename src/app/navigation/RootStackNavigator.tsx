import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { renderScreens } from '@/frame/screenTable';
import { CoreRoute } from '@/navigation/routes/core';
import { rootScreens } from './screens';

const Root = createStackNavigator<ParamListBase>();
const screens = renderScreens(Root, rootScreens);

export const RootStackNavigator = () => (
  <Root.Navigator initialRouteName={CoreRoute.RootBottomTab}>{screens}</Root.Navigator>
);
