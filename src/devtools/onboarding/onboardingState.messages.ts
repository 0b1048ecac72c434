import { defineMessage, defineMessages } from 'react-intl';

const description = 'Developers see and reset what the app remembers of the first steps';

export const onboardingStateMessages = defineMessages({
  title: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.title',
    defaultMessage: 'Onboarding',
    description,
  },
  subtitle: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.subtitle',
    defaultMessage: 'Toggle sections to reset, expand to see details',
    description,
  },
  startedOnAppLaunch: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.startedOnAppLaunch',
    defaultMessage: 'This app started onboarding on its first launch.',
    description,
  },
  and: { id: 'devSettings.DevSettingsOnboardingStateScreen.and', defaultMessage: 'and', description },
  resetFirstInstallFlag: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.resetFirstInstallFlag',
    defaultMessage: 'Reset first install flag as well?',
    description,
  },
  nothingToReset: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.nothingToReset',
    defaultMessage: 'Nothing to reset.',
    description,
  },
  resetOnboardingState: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.resetOnboardingState',
    defaultMessage: 'Reset data and state',
    description,
  },
  noBuyerInterests: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.noBuyerInterests',
    defaultMessage: 'No buyer interests selected',
    description,
  },
});

export const resetListMessage = defineMessage<{ resetList: string }>({
  id: 'devSettings.DevSettingsOnboardingStateScreen.resetList',
  defaultMessage: 'Will reset {resetList}',
  description: 'Tells which sections a press of the button below resets',
});

export const sectionTitles = defineMessages({
  flowSteps: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.flowSteps',
    defaultMessage: 'Flow Steps',
    description,
  },
  firstInstall: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.firstInstall',
    defaultMessage: 'First Install',
    description,
  },
  location: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.location',
    defaultMessage: 'Search Location',
    description,
  },
  ftueFlags: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.ftueFlags',
    defaultMessage: 'FTUE Flags',
    description,
  },
  buyerInterests: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.buyerInterests',
    defaultMessage: 'Buyer Interests',
    description,
  },
});
