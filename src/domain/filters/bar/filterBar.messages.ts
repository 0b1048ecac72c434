import { defineMessages } from 'react-intl';

export const filterBarMessages = defineMessages({
  resetAll: {
    id: 'filter.FilterBar.reset',
    defaultMessage: 'Reset',
    description: 'Button at the end of a row of filters that takes all of them back',
  },
  reset: {
    id: 'filter.SingleFilterModal.reset',
    defaultMessage: 'Reset',
    description: 'Button that takes back what is chosen in a filter',
  },
  apply: {
    id: 'filter.SingleFilterModal.apply',
    defaultMessage: 'Apply',
    description: 'Button that narrows the list by what is chosen in a filter',
  },
  atLeastOne: {
    id: 'filter.SingleFilterModal.atLeastOne',
    defaultMessage: 'You must select at least one option',
    description: 'Error below a filter in which nothing is chosen',
  },
});
