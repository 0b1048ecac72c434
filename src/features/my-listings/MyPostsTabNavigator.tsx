import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useMyListingsUI } from '@/config/experiments/features';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { MyListingsScreen } from './MyListingsScreen';
import { MyListingsV2Screen } from './MyListingsV2Screen';

const Tabs = createTopTabNavigator();

interface MyPostsTabNavigatorProps {
  /** The lists of other kinds of posts, by route name. */
  otherPosts?: Readonly<Record<string, ComponentType<StackScreenProps<ParamListBase>>>>;
}

/** All that somebody has posted, by kind. Pills in the screens lead from one kind to another. */
export function MyPostsTabNavigator({ otherPosts = {} }: MyPostsTabNavigatorProps) {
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
      {Object.entries(otherPosts).map(([name, Posts]) => (
        <Tabs.Screen key={name} name={name} component={Posts} />
      ))}
    </Tabs.Navigator>
  );
}
