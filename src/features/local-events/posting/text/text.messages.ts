import { defineMessages } from 'react-intl';

export const textMessages = defineMessages({
  screenTitle: {
    id: 'localEventPost.screenTitle',
    defaultMessage: 'Title and description',
    description: 'Title of the screen for an event’s texts',
  },
  title: {
    id: 'localEventPost.titlePlaceholder',
    defaultMessage: 'Event title',
    description: 'Field for the title of an event',
  },
  description: {
    id: 'localEventPost.descriptionPlaceholder',
    defaultMessage: 'Event description',
    description: 'Field for the description of an event',
  },
  add: {
    id: 'localEventPost.addCta',
    defaultMessage: 'Add',
    description: 'Button that takes over an event’s first texts',
  },
  update: {
    id: 'localEventPost.updateCta',
    defaultMessage: 'Update',
    description: 'Button that takes over an event’s changed texts',
  },
  discard: {
    id: 'localEventPost.discardDialogDescription',
    defaultMessage: 'You have unsaved changes to your title and description.',
    description: 'Asked before the screen for an event’s texts is left',
  },
});
