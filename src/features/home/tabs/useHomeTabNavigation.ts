import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CoreRoute } from '@/navigation/routes/core';

const navigateToHomeTab = (screen: string) =>
  openInHomeTab(CoreRoute.HomeTabNavigator, { screen, params: {} });

/** Opens the home page of a vertical. */
export const useHomeTabNavigation = () => ({ navigateToHomeTab });
