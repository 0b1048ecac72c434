import { defineMessages } from 'react-intl';

export const listMessages = defineMessages({
  refresh: {
    id: 'core.List.refresh',
    defaultMessage: 'Refresh',
    description: 'Button above a list that loads it again, where the list can’t be pulled down',
  },
});
