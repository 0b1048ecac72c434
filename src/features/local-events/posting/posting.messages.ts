import { defineMessages } from 'react-intl';

export const postingMessages = defineMessages({
  retry: {
    id: 'PostLocalEventScreen.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads the form for an event again',
  },
  postTitle: {
    id: 'PostLocalEventScreen.postTitle',
    defaultMessage: 'Post an event',
    description: 'Title of the form for a new event',
  },
  editTitle: {
    id: 'PostLocalEventScreen.editTitle',
    defaultMessage: 'Edit my event',
    description: 'Title of the form that changes an event',
  },
  post: {
    id: 'PostLocalEventScreen.post',
    defaultMessage: 'Post my event',
    description: 'Button that posts a new event',
  },
  update: {
    id: 'PostLocalEventScreen.update',
    defaultMessage: 'Update event',
    description: 'Button that saves the changes of an event',
  },
  discardDescription: {
    id: 'PostLocalEventScreen.discardDescription',
    defaultMessage: 'You have unsaved changes to your event.',
    description: 'Asked before the form for an event is left',
  },
});
