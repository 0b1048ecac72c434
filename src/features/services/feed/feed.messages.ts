import { defineMessages } from 'react-intl';

export const feedMessages = defineMessages({
  inServicesSuffix: {
    id: 'services.ServicesFeedScreen.inServicesSuffix',
    defaultMessage: 'in Services',
    description: 'Stands after the keyword of a search for providers of services',
  },
  noResultsSecondary: {
    id: 'serviceFeedScreen.noResultsSecondary',
    defaultMessage: 'Try checking for typos or use a more generic term',
    description: 'Advice when no provider of services was found',
  },
});
