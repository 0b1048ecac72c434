import { navigationRef } from './navigationRef';
import { CoreRoute } from './routes/core';

/**
 * Every move into the home stack from elsewhere. If the tab hasn't been drawn yet, its landing page is put below the
 * screen; otherwise Home would have none for the rest of the run.
 */
export const openInHomeTab = (screen: string, params?: object): void =>
  navigationRef.navigate(CoreRoute.RootBottomTab, {
    screen: CoreRoute.HomeStackNavigator,
    params: { screen, params, initial: false },
  });
