import { defineMessages } from 'react-intl';

const description = 'Label of something that the app remembers of the first steps, shown to developers';

export const onboardingStepsMessages = defineMessages({
  getStarted: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.getStarted',
    defaultMessage: 'Get started',
    description,
  },
  searchLocation: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.searchLocation',
    defaultMessage: 'Search location',
    description,
  },
  notificationPermissions: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.notificationPermissions',
    defaultMessage: 'Notification permissions',
    description,
  },
  buyerInterests: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.buyerInterestsStep',
    defaultMessage: 'Buyer interests',
    description,
  },
  tappedOnSaveItem: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.tappedOnSaveItem',
    defaultMessage: 'Tapped on save item',
    description,
  },
});

export const searchLocationMessages = defineMessages({
  locationName: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.name',
    defaultMessage: 'Location Name',
    description,
  },
  lat: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.latitude',
    defaultMessage: 'Latitude',
    description,
  },
  lon: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.longitude',
    defaultMessage: 'Longitude',
    description,
  },
  zipcode: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.zipCode',
    defaultMessage: 'ZIP Code',
    description,
  },
  didUseGPS: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.didUseGPS',
    defaultMessage: 'Used GPS',
    description,
  },
  city: { id: 'devSettings.DevSettingsOnboardingStateScreen.city', defaultMessage: 'City', description },
  state: { id: 'devSettings.DevSettingsOnboardingStateScreen.state', defaultMessage: 'State', description },
  adminArea: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.adminArea',
    defaultMessage: 'Admin Area',
    description,
  },
  default: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.default',
    defaultMessage: 'Default',
    description,
  },
});

export const ftueFlagsMessages = defineMessages({
  isFirstTimeUser: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.isFirstTimeUser',
    defaultMessage: 'Is first time user',
    description,
  },
  isFirstTimePoster: {
    id: 'devSettings.DevSettingsOnboardingStateScreen.isFirstTimePoster',
    defaultMessage: 'Is first time poster',
    description,
  },
});
