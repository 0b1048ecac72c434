import { defineMessages } from 'react-intl';

export const entryMessages = defineMessages({
  postAService: {
    id: 'service-posting.ServicePostingActionsRow.postAService',
    defaultMessage: 'Post a service',
    description: 'Button on the home page of services that lets people offer their own',
  },
  post: {
    id: 'service-posting.ServicePostingActionsRow.post',
    defaultMessage: 'Post',
    description: 'Button among somebody’s own services that lets them offer another one',
  },
  postAServicePage: {
    id: 'servicePosting.useServicePostingNavigation.postAService',
    defaultMessage: 'Post a service',
    description: 'Title of the web page about posting services',
  },
});
