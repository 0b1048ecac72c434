import { defineMessages } from 'react-intl';

export const recommendedItemsMessages = defineMessages({
  items: {
    id: 'browse.RecommendedItemsFeedScreen.header',
    defaultMessage: 'Item recommendations',
    description: 'Title of the items that were picked for somebody',
  },
  jobs: {
    id: 'browse.RecommendedItemsFeedScreen.headerJobs',
    defaultMessage: 'Similar jobs',
    description: 'Title of the jobs that were picked for somebody',
  },
});
