import { defineMessages } from 'react-intl';

export const notificationPreferencesMessages = defineMessages({
  title: {
    id: 'screen.prefCenter.screenTitle',
    defaultMessage: 'Notifications',
    description: 'Title of the screen where people choose what they are notified of',
  },
  edit: {
    id: 'screen.prefCenter.editAction',
    defaultMessage: 'Edit',
    description: 'Opens the choices for one kind of notification',
  },
  pushIsOff: {
    id: 'prefCenter.pushBanner.label',
    defaultMessage: 'Push notifications are off',
    description: 'Title of a banner: the phone keeps notifications of this app back',
  },
  enablePush: {
    id: 'prefCenter.pushBanner.action',
    defaultMessage: 'Enable in device settings',
    description: 'Link in the banner, to the settings of the phone',
  },
  toDeviceSettings: {
    id: 'prefCenter.pushBanner.accessibilityLabel',
    defaultMessage: 'Navigate to device settings',
    description: 'Says to screen readers where a press on the banner leads',
  },
  channelIsOff: {
    id: 'screen.NotificationPreferencesModalScreen.overrideText',
    defaultMessage: 'Push notifications are off. ',
    description: 'Stands below a switch that can’t be turned on; a link follows',
  },
  enableChannel: {
    id: 'screen.NotificationPreferencesModalScreen.overrideCTA',
    defaultMessage: 'Enable in device settings',
    description: 'Link after the words that push notifications are off',
  },
});
