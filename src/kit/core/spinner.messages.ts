import { defineMessages } from 'react-intl';

export const spinnerMessages = defineMessages({
  loading: {
    id: 'core.Spinner.loading',
    defaultMessage: 'Loading',
    description: 'Name of the busy indicator for screen readers',
  },
});
