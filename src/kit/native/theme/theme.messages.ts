import { defineMessages } from 'react-intl';

export const themeMessages = defineMessages({
  light: {
    id: 'ui.colorThemes.light',
    defaultMessage: 'Light',
    description: 'Name of the light colours in the settings',
  },
});
