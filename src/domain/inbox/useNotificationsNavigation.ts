import { CoreRoute } from '@/navigation/routes/core';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { useStackNavigation } from '@/navigation/useStackNavigation';

export function useNotificationsNavigation() {
  const navigation = useStackNavigation();
  return {
    navigateToNotifications: () => navigation.navigate(NotificationsRoute.Notifications),
    /** Leaves the flow that it is called from. */
    navigateToInbox: () => navigation.navigate(CoreRoute.RootBottomTab, { screen: NotificationsRoute.Inbox }),
  };
}
