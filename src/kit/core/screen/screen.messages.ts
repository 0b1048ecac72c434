import { defineMessages } from 'react-intl';

export const screenMessages = defineMessages({
  back: {
    id: 'navigation.BackButton.back',
    defaultMessage: 'Back',
    description: 'Name of the button that leads back to the screen before',
  },
});
