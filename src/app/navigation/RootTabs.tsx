import { LDTabNavigator } from '@/features/home/tabs/LDTabNavigator';
import { HomeStackNavigator } from './HomeStackNavigator';

export const loadInboxScreen = () =>
  import('@/features/inbox/InboxScreen').then((module) => module.InboxScreen);

const loadMyListingsScreen = () =>
  import('@/features/my-listings/MyPostsTabNavigator').then((module) => module.MyPostsTabNavigator);

export const RootTabs = () => (
  <LDTabNavigator
    HomeScreen={HomeStackNavigator}
    loadInboxScreen={loadInboxScreen}
    loadMyListingsScreen={loadMyListingsScreen}
  />
);
