import { defineMessages } from 'react-intl';

export const submitMessages = defineMessages({
  validateError: {
    id: 'servicePosting.useValidateServiceListing.errorTitle',
    defaultMessage: 'Validation Error',
    description: 'Title of what the server finds wrong with a new service',
  },
  updateError: {
    id: 'servicePosting.useUpdateServiceListing.errorTitle',
    defaultMessage: 'Validation Error',
    description: 'Title of what the server finds wrong with a changed service',
  },
});
