import { defineMessages } from 'react-intl';

export const promotionResultsMessages = defineMessages({
  title: {
    id: 'promotion-results.title',
    defaultMessage: 'Promotion results',
    description: 'Title of the screen that shows how promoted listings have done',
  },
  none: {
    id: 'promotion-results.no-results',
    defaultMessage: 'Promote an item, and see here how it does.',
    description: 'For sellers who haven’t promoted anything',
  },
});
