import { withAuth } from '@/domain/session/withAuth';
import { LDTabNavigator } from '@/features/home/tabs/LDTabNavigator';
import { NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { HomeStackNavigator } from './HomeStackNavigator';

const InboxNotice = withAuth(NotAvailableScreen);
const loadInboxScreen = async () => InboxNotice;

const loadMyListingsScreen = () =>
  import('@/features/my-listings/MyListingsScreen').then((module) => module.MyListingsScreen);

export const RootTabs = () => (
  <LDTabNavigator
    HomeScreen={HomeStackNavigator}
    loadInboxScreen={loadInboxScreen}
    loadMyListingsScreen={loadMyListingsScreen}
  />
);
