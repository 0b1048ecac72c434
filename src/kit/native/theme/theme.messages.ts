import { defineMessages } from 'react-intl';

export const themeMessages = defineMessages({
  light: {
    id: 'ui.colorThemes.light',
    defaultMessage: 'Light',
    description: 'Name of the light colours in the settings',
  },
  dark: {
    id: 'ui.colorThemes.dark',
    defaultMessage: 'Dark',
    description: 'Name of the dark colours in the settings',
  },
});
