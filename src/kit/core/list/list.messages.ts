import { defineMessages } from 'react-intl';

export const listMessages = defineMessages({
  refresh: {
    id: 'core.List.refresh',
    defaultMessage: 'Refresh',
    description: 'Button above a list that loads it again, where the list can’t be pulled down',
  },
  pageLost: {
    id: 'core.List.pageLost',
    defaultMessage: "Couldn't load more",
    description: 'At the end of a list whose next page could not be loaded',
  },
  retry: {
    id: 'core.List.retry',
    defaultMessage: 'Retry',
    description: 'Button that asks for the next page of a list again',
  },
});
