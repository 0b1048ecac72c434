import { defineMessages } from 'react-intl';

export const itemPerformanceMessages = defineMessages({
  title: {
    id: 'item-performance.title',
    defaultMessage: 'Item performance',
    description: 'Heading of the page that shows how one listing has done',
  },
  ownVisits: {
    id: 'item-performance.promo-text-2',
    defaultMessage: 'Your own visits aren’t counted.',
    description: 'Stands below the chart of a listing',
  },
});
