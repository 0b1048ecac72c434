import { defineMessages } from 'react-intl';

export const statusMessages = defineMessages({
  loading: {
    id: 'ui.LDFullScreenSpinner.loading',
    defaultMessage: 'Loading',
    description: 'Says that something is being done',
  },
  success: {
    id: 'ui.useStatusModal.success',
    defaultMessage: 'Success',
    description: 'Says that something has worked',
  },
  error: {
    id: 'ui.useStatusModal.error',
    defaultMessage: 'Error',
    description: 'Says that something has failed',
  },
});
