import { LDTabNavigator } from '@/features/home/tabs/LDTabNavigator';
import { NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { HomeStackNavigator } from './HomeStackNavigator';

const loadInboxScreen = async () => NotAvailableScreen;

const loadMyListingsScreen = () =>
  import('@/features/my-listings/MyListingsScreen').then((module) => module.MyListingsScreen);

export const RootTabs = () => (
  <LDTabNavigator
    HomeScreen={HomeStackNavigator}
    loadInboxScreen={loadInboxScreen}
    loadMyListingsScreen={loadMyListingsScreen}
  />
);
