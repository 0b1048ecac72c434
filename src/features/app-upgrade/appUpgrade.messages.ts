import { defineMessages } from 'react-intl';

export const appUpgradeMessages = defineMessages({
  modalTitle: {
    id: 'app-upgrade.modal-title',
    defaultMessage: 'A new version is here',
    description: 'Title of the sheet that offers a newer version of the app',
  },
  modalSubtitle: {
    id: 'app-upgrade.modal-subtitle',
    defaultMessage: 'Update the app to get the latest features and fixes.',
    description: 'Text of the sheet that offers a newer version of the app',
  },
  screenTitle: {
    id: 'app-upgrade.screen-title',
    defaultMessage: 'Time to update',
    description: 'Title of the screen that people see when their version of the app no longer works',
  },
  screenSubtitle1: {
    id: 'app-upgrade.screen-subtitle1',
    defaultMessage: 'This version of the app is no longer supported.',
    description: 'First line below the title of the screen that asks for an update',
  },
  screenSubtitle2: {
    id: 'app-upgrade.screen-subtitle2',
    defaultMessage: 'Update it to go on buying and selling.',
    description: 'Second line below the title of the screen that asks for an update',
  },
  updateApp: {
    id: 'app-upgrade.update-app',
    defaultMessage: 'Update app',
    description: "Button that opens the app's page in the store",
  },
});
