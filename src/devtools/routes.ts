/** The screens in the developers' sheet. It has a stack of its own: nothing here is known to the app's router. */
export const DevSettingsRoute = {
  DevSettingsMenu: 'DevSettingsMenu',
  ServerSettings: 'DevSettingServerSettings',
  Storage: 'DevSettingsStorage',
  Wallets: 'DevSettingsWallets',
} as const;

export const NetworkRoute = { DevSettingsNetwork: 'DevSettingsNetwork' } as const;

export const AnalyticsRoute = { DevSettingsAnalytics: 'DevSettingsAnalytics' } as const;

export const ExperimentationRoute = { DevSettings: 'DevSettingsExperiments' } as const;
