import { CoreRoute } from '@/navigation/routes/core';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { useStackNavigation } from '@/navigation/useStackNavigation';

export function useNotificationsNavigation() {
  const navigation = useStackNavigation();
  return {
    navigateToNotifications: () => navigation.navigate(NotificationsRoute.Notifications),
    /** Opens the inbox, and leaves the flow that this is called from. */
    navigateToInbox: () => navigation.navigate(CoreRoute.RootBottomTab, { screen: NotificationsRoute.Inbox }),
  };
}
