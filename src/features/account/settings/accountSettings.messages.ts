import { defineMessages } from 'react-intl';

export const accountSettingsMessages = defineMessages({
  phone: {
    id: 'account-stack.settings-screen.phone',
    defaultMessage: 'Phone number',
    description: 'Label of the row of people without a verified number',
  },
  email: {
    id: 'account-stack.settings-screen.email',
    defaultMessage: 'Email address',
    description: 'Label of the row of people without an address',
  },
  password: {
    id: 'settings-screen.password',
    defaultMessage: 'Password',
    description: 'Leads to a new password',
  },
  identity: {
    id: 'settings-screen.identity',
    defaultMessage: 'Identity verification',
    description: 'Leads to the check of who the user is',
  },
  notificationsTitle: {
    id: 'accountSettings.notificationsTitle',
    defaultMessage: 'Notifications',
    description: 'Heading above the choice of notifications',
  },
  prefCenterRowTitle: {
    id: 'accountSettings.prefCenterRowTitle',
    defaultMessage: 'Manage Notifications',
    description: 'Leads to the choice of notifications',
  },
  privacyTitle: {
    id: 'settings-screen.privacyTitle',
    defaultMessage: 'Privacy',
    description: 'Heading above the privacy settings and the blocked people',
  },
  moreTitle: {
    id: 'settings-screen.moreTitle',
    defaultMessage: 'More',
    description: 'Heading above the page about the marketplace and the way to log out',
  },
  privacySettings: {
    id: 'settings-screen.privacySettings',
    defaultMessage: 'Privacy settings',
    description: 'Leads to what the user can say about their data',
  },
  blockedUsers: {
    id: 'settings-screen.blockedUsers',
    defaultMessage: 'Blocked users',
    description: 'Leads to the people who can’t write to the user',
  },
  theme: {
    id: 'settings-screen.theme',
    defaultMessage: 'Appearance',
    description: 'Heading above the choice of colors',
  },
  about: {
    id: 'account-stack.settings-screen.about-lindora',
    defaultMessage: 'About Lindora',
    description: 'Leads to a page about the marketplace',
  },
  verifyAction: {
    id: 'settings-screen.verifyAction',
    defaultMessage: 'Verify',
    description: 'What a press on an unverified address or place does',
  },
  profileLocation: {
    id: 'settings-screen.profileLocation',
    defaultMessage: 'Profile location',
    description: 'Label of the row of people whose profile shows no place',
  },
  profileLocationVerified: {
    id: 'profileLocationVerified',
    defaultMessage: 'Profile location verified',
    description: 'Toast after the place of the profile has been verified',
  },
  profileLocationError: {
    id: 'profileLocationError',
    defaultMessage: 'Error verifying profile location',
    description: 'Toast when the place of the profile could not be verified',
  },
});
