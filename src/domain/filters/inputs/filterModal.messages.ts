import { defineMessages } from 'react-intl';

export const filterModalMessages = defineMessages({
  filters: {
    id: 'filter.FilterModal.filters',
    defaultMessage: 'Filters',
    description: 'Title of the dialog with all filters of a list',
  },
  clear: {
    id: 'filter.FilterModal.clear',
    defaultMessage: 'Clear',
    description: 'Button that takes filters back',
  },
  applyFilter: {
    id: 'filter.FilterModal.applyFilter',
    defaultMessage: 'Apply',
    description: 'Button that leads from one filter back to all of them',
  },
  seeListings: {
    id: 'filter.FilterModal.seeListings',
    defaultMessage: 'See listings',
    description: 'Button that closes the filters and shows what they leave',
  },
});
