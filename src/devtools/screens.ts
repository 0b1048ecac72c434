import type { ComponentType } from 'react';
import { DevSettingsAnalyticsScreen } from './analytics/DevSettingsAnalyticsScreen';
import { DevSettingsExperimentsScreen } from './experiments/DevSettingsExperimentsScreen';
import { DevSettingsMenuScreen } from './menu/DevSettingsMenuScreen';
import { DevSettingsNetworkScreen } from './network/DevSettingsNetworkScreen';
import { AnalyticsRoute, DevSettingsRoute, ExperimentationRoute, NetworkRoute } from './routes';
import { ServerSettingScreen } from './server/ServerSettingScreen';
import { DevSettingsStorageScreen } from './storage/DevSettingsStorageScreen';
import { DevSettingsWalletsScreen } from './wallets/DevSettingsWalletsScreen';

/** The sheet opens with the first one. */
export const screens: Readonly<Record<string, ComponentType>> = {
  [DevSettingsRoute.DevSettingsMenu]: DevSettingsMenuScreen,
  [ExperimentationRoute.DevSettings]: DevSettingsExperimentsScreen,
  [NetworkRoute.DevSettingsNetwork]: DevSettingsNetworkScreen,
  [AnalyticsRoute.DevSettingsAnalytics]: DevSettingsAnalyticsScreen,
  [DevSettingsRoute.ServerSettings]: ServerSettingScreen,
  [DevSettingsRoute.Storage]: DevSettingsStorageScreen,
  [DevSettingsRoute.Wallets]: DevSettingsWalletsScreen,
};
