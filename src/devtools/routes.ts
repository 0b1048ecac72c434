/** The screens in the developers' sheet. It has a stack of its own: nothing here is known to the app's router. */
export const DevSettingsRoute = {
  DevSettingsMenu: 'DevSettingsMenu',
  Identifiers: 'DevSettingIdentifiers',
  RemoveUserAffinities: 'DevSettingRemoveUserAffinities',
  OnboardingState: 'DevSettingsOnboardingState',
  BarkloExamples: 'BarkloExamples',
  ServerSettings: 'DevSettingServerSettings',
  Storage: 'DevSettingsStorage',
  Wallets: 'DevSettingsWallets',
} as const;

export const FeedDebugRoute = { FeedDebug: 'FeedDebug' } as const;

export const NetworkRoute = { DevSettingsNetwork: 'DevSettingsNetwork' } as const;

export const AnalyticsRoute = { DevSettingsAnalytics: 'DevSettingsAnalytics' } as const;

export const ExperimentationRoute = { DevSettings: 'DevSettingsExperiments' } as const;

export const InstrumentationRoute = {
  DevSettingsPerformance: 'DevSettingsPerformance',
  DeveloperError: 'DeveloperError',
} as const;

export const ThemeRoute = { DevSettingsTheme: 'DevSettingsTheme' } as const;

export const GraphqlRoute = { DevSettingsApolloCache: 'DevSettingsApolloCache' } as const;

export const ReduxRoute = { DevSettingsRedux: 'DevSettingsRedux' } as const;

export const NotificationsRoute = {
  NotificationsDevSettingsScreen: 'NotificationsDevSettings',
  FatigueLogicSettingsScreen: 'fatigue-logic-settings',
  BranchLinkTransformationSettingsScreen: 'BranchLinkTransformationSettings',
  HeartbeatSettingsScreen: 'HeartbeatSettings',
} as const;

export const DebugRoute = { ScreenHeaderExamples: 'ScreenHeaderExamples' } as const;

export const AnimationExamplesRoute = {
  AnimationExamples: 'AnimationExamples',
  AnimationExample: 'AnimationExample',
} as const;

export const AdsRoute = {
  DevSettingsAds: 'DevSettingsAdsScreen',
  AdEventAnalytics: 'AdEventAnalyticsScreen',
} as const;
