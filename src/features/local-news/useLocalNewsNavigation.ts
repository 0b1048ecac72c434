import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CoreRoute } from '@/navigation/routes/core';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The moves between the screens of the news. */
export function useLocalNewsNavigation() {
  const { navigate } = useStackNavigation();
  return {
    navigateToLocalNewsFeed: (params: object) =>
      openInHomeTab(CoreRoute.HomeTabNavigator, { screen: LocalNewsRoute.LocalNewsFeed, params }),
    navigateToLocalNewsSearchFeed: (params: object) =>
      openInHomeTab(LocalNewsRoute.LocalNewsSearchFeed, params),
    navigateToLocalNewsWebView: (params: object) => navigate(LocalNewsRoute.LocalNewsWebView, params),
  };
}
