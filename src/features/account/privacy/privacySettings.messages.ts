import { defineMessages } from 'react-intl';

export const privacySettingsMessages = defineMessages({
  title: {
    id: 'privacy-settings-screen.title',
    defaultMessage: 'Privacy',
    description: 'Title of a screen of the account settings',
  },
  editAction: {
    id: 'privacy-settings-screen.editAction',
    defaultMessage: 'Edit',
    description: 'At the end of a row that leads to what can be changed',
  },
  advertising: {
    id: 'privacy-settings-screen.advertising',
    defaultMessage: 'Advertising',
    description: 'Row that leads to what ads may know of the user',
  },
  accountDeactivationDeletion: {
    id: 'privacy-settings-screen.accountDeletion',
    defaultMessage: 'Account deactivation / deletion',
    description: 'Row that leads to the ways of closing the account',
  },
});
