import { CoreRoute } from '@/navigation/routes/core';
import { MyEventsRoute, MyPostsRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The way to the events that somebody has posted. */
export function useMyEventsNavigation() {
  const { navigate } = useStackNavigation();
  return {
    navigateToMyEvents: (params?: object) =>
      navigate(CoreRoute.RootBottomTab, {
        screen: MyPostsRoute.MyPostsTabNavigator,
        params: { screen: MyEventsRoute.MyEvents, params },
      }),
  };
}
