import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopNativeStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { BrowseRoute } from '@/navigation/routes/search';
import { homeScreens } from './homeScreens';

const Home = createStackNavigator<ParamListBase>();
const screens = renderScreens(Home, homeScreens);

export const HomeStackNavigator = () => (
  <Home.Navigator
    initialRouteName={BrowseRoute.LandingPage}
    screenOptions={{ ...PushPopNativeStackAnimationOptions, headerShown: false, gestureEnabled: true }}
  >
    {screens}
  </Home.Navigator>
);
