import { defineMessages } from 'react-intl';

export const forYouHeaderMessages = defineMessages({
  forYou: {
    id: 'search.forYouHeader.forYou',
    defaultMessage: 'For you: ',
    description: 'Stands before the place around which the home feed looks, with a blank at its end',
  },
  nationwide: {
    id: 'search.forYouHeader.nationwide',
    defaultMessage: 'Nationwide, ',
    description:
      'Stands before "shipping" where the home feed shows only what can be shipped, with a blank at its end',
  },
});
