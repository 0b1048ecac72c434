import type { ComponentType } from 'react';
import { AdEventAnalyticsScreen } from './ads/AdEventAnalyticsScreen';
import { DevSettingsAdsScreen } from './ads/DevSettingsAdsScreen';
import { DevSettingsRemoveUserAffinitiesScreen } from './affinities/DevSettingsRemoveUserAffinitiesScreen';
import { DevSettingsAnalyticsScreen } from './analytics/DevSettingsAnalyticsScreen';
import { AnimationExampleScreen } from './animations/AnimationExampleScreen';
import { AnimationExamplesScreen } from './animations/AnimationExamplesScreen';
import { DevSettingsApolloCacheScreen } from './cache/DevSettingsApolloCacheScreen';
import { DeveloperErrorScreen } from './errors/DeveloperErrorScreen';
import { DevSettingsExperimentsScreen } from './experiments/DevSettingsExperimentsScreen';
import { DevSettingsFeedDebugScreen } from './feed-debug/DevSettingsFeedDebugScreen';
import { ScreenHeaderExamplesScreen } from './header-examples/ScreenHeaderExamplesScreen';
import { DevSettingsIdentifiersScreen } from './identifiers/DevSettingsIdentifiersScreen';
import { DevSettingsBarkloExamplesScreen } from './mascot/DevSettingsBarkloExamplesScreen';
import { DevSettingsMenuScreen } from './menu/DevSettingsMenuScreen';
import { DevSettingsNetworkScreen } from './network/DevSettingsNetworkScreen';
import { BranchLinkTransformScreen } from './notifications/BranchLinkTransformScreen';
import { FatigueLogicSettingsScreen } from './notifications/fatigue/FatigueLogicSettingsScreen';
import { HeartbeatSettingsScreen } from './notifications/heartbeat/HeartbeatSettingsScreen';
import { NotificationsDevSettingsScreen } from './notifications/NotificationsDevSettingsScreen';
import { DevSettingsOnboardingStateScreen } from './onboarding/DevSettingsOnboardingStateScreen';
import { DevSettingsPerformanceScreen } from './performance/DevSettingsPerformanceScreen';
import { DevSettingsReduxScreen } from './redux/DevSettingsReduxScreen';
import {
  AdsRoute,
  AnalyticsRoute,
  AnimationExamplesRoute,
  DebugRoute,
  DevSettingsRoute,
  ExperimentationRoute,
  FeedDebugRoute,
  GraphqlRoute,
  InstrumentationRoute,
  NetworkRoute,
  NotificationsRoute,
  ReduxRoute,
  ThemeRoute,
} from './routes';
import { ServerSettingScreen } from './server/ServerSettingScreen';
import { DevSettingsStorageScreen } from './storage/DevSettingsStorageScreen';
import { DevSettingsThemeScreen } from './theme/DevSettingsThemeScreen';
import { DevSettingsWalletsScreen } from './wallets/DevSettingsWalletsScreen';

/** The sheet opens with the first one. */
export const screens: Readonly<Record<string, ComponentType>> = {
  [DevSettingsRoute.DevSettingsMenu]: DevSettingsMenuScreen,
  [DevSettingsRoute.Identifiers]: DevSettingsIdentifiersScreen,
  [ExperimentationRoute.DevSettings]: DevSettingsExperimentsScreen,
  [InstrumentationRoute.DevSettingsPerformance]: DevSettingsPerformanceScreen,
  [NetworkRoute.DevSettingsNetwork]: DevSettingsNetworkScreen,
  [FeedDebugRoute.FeedDebug]: DevSettingsFeedDebugScreen,
  [AnalyticsRoute.DevSettingsAnalytics]: DevSettingsAnalyticsScreen,
  [ThemeRoute.DevSettingsTheme]: DevSettingsThemeScreen,
  [AdsRoute.DevSettingsAds]: DevSettingsAdsScreen,
  [AdsRoute.AdEventAnalytics]: AdEventAnalyticsScreen,
  [DevSettingsRoute.ServerSettings]: ServerSettingScreen,
  [GraphqlRoute.DevSettingsApolloCache]: DevSettingsApolloCacheScreen,
  [ReduxRoute.DevSettingsRedux]: DevSettingsReduxScreen,
  [DevSettingsRoute.Storage]: DevSettingsStorageScreen,
  [DevSettingsRoute.Wallets]: DevSettingsWalletsScreen,
  [InstrumentationRoute.DeveloperError]: DeveloperErrorScreen,
  [DevSettingsRoute.RemoveUserAffinities]: DevSettingsRemoveUserAffinitiesScreen,
  [DevSettingsRoute.OnboardingState]: DevSettingsOnboardingStateScreen,
  [NotificationsRoute.NotificationsDevSettingsScreen]: NotificationsDevSettingsScreen,
  [NotificationsRoute.FatigueLogicSettingsScreen]: FatigueLogicSettingsScreen,
  [NotificationsRoute.BranchLinkTransformationSettingsScreen]: BranchLinkTransformScreen,
  [NotificationsRoute.HeartbeatSettingsScreen]: HeartbeatSettingsScreen,
  [DebugRoute.ScreenHeaderExamples]: ScreenHeaderExamplesScreen,
  [AnimationExamplesRoute.AnimationExamples]: AnimationExamplesScreen,
  [AnimationExamplesRoute.AnimationExample]: AnimationExampleScreen,
  [DevSettingsRoute.BarkloExamples]: DevSettingsBarkloExamplesScreen,
};
