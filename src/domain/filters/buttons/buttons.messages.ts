import { defineMessages } from 'react-intl';

export const filterButtonMessages = defineMessages({
  sort: {
    id: 'filter.sortButton.label',
    defaultMessage: 'Sort',
    description: 'Screen reader name of the button that opens the orders in which a feed can be sorted',
  },
  filters: {
    id: 'filter.filterButton.buttonLabel',
    defaultMessage: 'Filters',
    description: 'Button that opens all filters of a feed',
  },
  highlight: {
    id: 'filter.filterButton.featureHighlightInfoBox',
    defaultMessage: 'Narrow down\nyour results',
    description: 'Points at the filters the first time that somebody looks for jobs',
  },
});
