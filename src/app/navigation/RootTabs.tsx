import { LDTabNavigator } from '@/features/home/tabs/LDTabNavigator';
import { NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { HomeStackNavigator } from './HomeStackNavigator';

export const RootTabs = () => (
  <LDTabNavigator
    HomeScreen={HomeStackNavigator}
    InboxScreen={NotAvailableScreen}
    MyListingsScreen={NotAvailableScreen}
  />
);
