import { defineMessages } from 'react-intl';

export const homeMessages = defineMessages({
  popularServices: {
    id: 'popularServices',
    defaultMessage: 'Popular services near you',
    description: 'Heading over the trades that people look for around them',
  },
  tryAgain: {
    id: 'services.tryAgain',
    defaultMessage: 'Try again',
    description: 'Button that loads the trades again after a failure',
  },
});
