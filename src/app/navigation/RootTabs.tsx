import { LDTabNavigator } from '@/features/home/tabs/LDTabNavigator';
import { HomeStackNavigator } from './HomeStackNavigator';

export const loadInboxScreen = () =>
  import('@/features/inbox/InboxScreen').then((module) => module.InboxScreen);

export const loadMyListingsScreen = () => import('./MyPosts').then((module) => module.MyPosts);

export const RootTabs = () => (
  <LDTabNavigator
    HomeScreen={HomeStackNavigator}
    loadInboxScreen={loadInboxScreen}
    loadMyListingsScreen={loadMyListingsScreen}
  />
);
