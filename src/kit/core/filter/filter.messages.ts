import { defineMessages } from 'react-intl';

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
});
