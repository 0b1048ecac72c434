import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopNativeStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { BrowseRoute } from '@/navigation/routes/search';
import { homeScreens } from './screens/homeScreens';

const Home = createStackNavigator<ParamListBase>();
const screens = renderScreens(Home, homeScreens);

const options: StackNavigationOptions = {
  ...PushPopNativeStackAnimationOptions,
  gestureEnabled: true,
  // Swiping back may begin anywhere, not only at the edge.
  gestureResponseDistance: 2000,
};

export const HomeStackNavigator = () => (
  <Home.Navigator initialRouteName={BrowseRoute.LandingPage} screenOptions={options}>
    {screens}
  </Home.Navigator>
);
