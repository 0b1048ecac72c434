import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { MyListingsV2Screen } from './MyListingsV2Screen';

const Tabs = createTopTabNavigator();

/** All that somebody has posted, by kind. Pills in the screens lead from one kind to another. */
export const MyPostsTabNavigator = () => (
  <Tabs.Navigator
    tabBar={() => null}
    backBehavior="history"
    initialRouteName={MyListingsRoute.MyListings}
    screenOptions={{ swipeEnabled: false, animationEnabled: false, lazy: true }}
  >
    <Tabs.Screen name={MyListingsRoute.MyListings} component={MyListingsV2Screen} />
  </Tabs.Navigator>
);
