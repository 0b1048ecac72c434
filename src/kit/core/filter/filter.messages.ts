import { defineMessage, defineMessages } from 'react-intl';

export const filterMessages = defineMessages({
  minimum: {
    id: 'core.FilterRange.minimum',
    defaultMessage: 'Minimum',
    description: 'Filter range "Minimum"',
  },
  to: { id: 'core.FilterRange.to', defaultMessage: 'to', description: 'Filter range "to"' },
  maximum: {
    id: 'core.FilterRange.maximum',
    defaultMessage: 'Maximum',
    description: 'Filter range "Maximum"',
  },
  clearMinimum: {
    id: 'core.FilterRange.clearMinimum',
    defaultMessage: 'Clear Minimum Field',
    description: 'Clear Minimum Field',
  },
  clearMaximum: {
    id: 'core.FilterRange.clearMaximum',
    defaultMessage: 'Clear Maximum Field',
    description: 'Clear Maximum Field',
  },
  go: { id: 'core.FilterRange.button', defaultMessage: 'Go', description: 'Filter range button' },
  submit: {
    id: 'core.FilterRange.goAriaLabel',
    defaultMessage: 'Submit Changed Range',
    description: 'Filter range button',
  },
  search: {
    id: 'core.FilterSelection.search',
    defaultMessage: 'Search',
    description: 'Field that looks for an option in a long list',
  },
  clearSearch: {
    id: 'core.FilterSelection.clearSearch',
    defaultMessage: 'Clear search',
    description: 'Empties the field that looks for an option',
  },
  allOption: {
    id: 'core.FilterSelection.allOption',
    defaultMessage: 'All',
    description: 'Label for All option on multi select',
  },
  showMore: {
    id: 'core.FilterSelection.showMore',
    defaultMessage: '+ Show more',
    description: 'Show more results if too many cannot be displayed',
  },
  showLess: {
    id: 'core.FilterSelection.showLess',
    defaultMessage: '- Show less',
    description: 'Show less results if too many cannot be displayed',
  },
});

/** `type` names one of what is counted, such as "brand". */
type Rest = { total: number; type: string };

export const showMoreMessage = defineMessage<Rest>({
  id: 'core.FilterSelection.ariaShowMore',
  defaultMessage: 'Show {total, plural, one {# more {type}} other {# more {type}s}}',
  description: 'Show more results if too many cannot be displayed',
});

export const showLessMessage = defineMessage<Rest>({
  id: 'core.FilterSelection.ariaShowLess',
  defaultMessage: 'Show {total, plural, one {# less {type}} other {# less {type}s}}',
  description: 'Show less results if too many cannot be displayed',
});
