import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { CoreRoute } from '@/navigation/routes/core';
import { NotificationsRoute } from '@/navigation/routes/messages';

export function useNotificationsNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return {
    navigateToNotifications: () => navigation.navigate(NotificationsRoute.Notifications),
    /** Leaves the flow that it is called from. */
    navigateToInbox: () => navigation.navigate(CoreRoute.RootBottomTab, { screen: NotificationsRoute.Inbox }),
  };
}
