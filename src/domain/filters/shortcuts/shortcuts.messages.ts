import { defineMessages } from 'react-intl';

export const shortcutMessages = defineMessages({
  sorted: {
    id: 'filter.shortcutsBar.titleAccessSorted',
    defaultMessage: 'sorted',
    description: 'Names the icon of the order of a list',
  },
  submit: {
    id: 'sfilter.FilterBarSearchBox.ariaLabelSubmit',
    defaultMessage: 'Submit search query',
    description: 'Names the magnifier in a search field',
  },
  open: {
    id: 'filter.FilterBarSearchButton.openButtonAriaLabel',
    defaultMessage: 'Expand search box',
    description: 'Opens the search field',
  },
  clear: {
    id: 'filter.FilterBarSearchButton.clearButtonAriaLabel',
    defaultMessage: 'Clear query',
    description: 'Takes back what a list is searched for',
  },
});
