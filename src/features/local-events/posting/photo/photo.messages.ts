import { defineMessages } from 'react-intl';

export const eventPhotoMessages = defineMessages({
  add: {
    id: 'localEventPost.addPhoto',
    defaultMessage: 'Add photo',
    description: 'Button that picks a picture for an event',
  },
  photo: {
    id: 'localEventPost.eventPhoto',
    defaultMessage: 'Event photo',
    description: 'Names the picture of an event to screen readers',
  },
  edit: {
    id: 'localEventPost.editPhoto',
    defaultMessage: 'Edit photo',
    description: 'Name of the picture of an event, which is cut anew or replaced by a press',
  },
  delete: {
    id: 'localEventPost.deletePhoto',
    defaultMessage: 'Delete photo',
    description: 'Name of the button that takes the picture of an event away',
  },
  optional: {
    id: 'localEventPost.optional',
    defaultMessage: 'Photo (optional)',
    description: 'Stands below the picture in the form for an event',
  },
});
