import { useMyListingsUI } from '@/config/experiments/features';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { MyListingsScreen } from './MyListingsScreen';
import { MyListingsV2Screen } from './MyListingsV2Screen';

const Tabs = createTopTabNavigator();

/** All that somebody has posted, by kind. Pills in the screens lead from one kind to another. */
export function MyPostsTabNavigator() {
  const { isNewListingsUIEnabled } = useMyListingsUI();
  return (
    <Tabs.Navigator
      tabBar={() => null}
      backBehavior="history"
      initialRouteName={MyListingsRoute.MyListings}
      screenOptions={{ swipeEnabled: false, animationEnabled: false, lazy: true }}
    >
      <Tabs.Screen
        name={MyListingsRoute.MyListings}
        component={isNewListingsUIEnabled ? MyListingsV2Screen : MyListingsScreen}
      />
    </Tabs.Navigator>
  );
}
