import { openInHomeTab } from './openInHomeTab';
import { CoreRoute } from './routes/core';
import { MyPostsRoute } from './routes/selling';
import { ServicesRoute } from './routes/services';
import { useStackNavigation } from './useStackNavigation';

/** The moves between the screens of services, and into them. */
export function useServicesNavigation() {
  const { navigate } = useStackNavigation();
  const to = (route: string) => (params: object) => navigate(route, params);
  return {
    navigateToServicesBrowse: (params: object = {}) =>
      openInHomeTab(CoreRoute.HomeTabNavigator, { screen: ServicesRoute.Services, params }),
    navigateToServicesFeed: (params: object) => openInHomeTab(ServicesRoute.ServicesSearchFeed, params),
    navigateToServiceDetail: to(ServicesRoute.ServiceDetail),
    /** Opens people's own services; the way back leads to the opener, if one is named. */
    navigateToMyServices: (params: { opener?: string } = {}) =>
      navigate(CoreRoute.RootBottomTab, {
        screen: MyPostsRoute.MyPostsTabNavigator,
        params: { screen: ServicesRoute.MyServices, params },
      }),
    navigateToServiceReviews: to(ServicesRoute.ServiceReviews),
  };
}
