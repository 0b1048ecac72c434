import { defineMessages } from 'react-intl';

export const photoEditMessages = defineMessages({
  cancel: {
    id: 'post-flow.photo-edit.cancel',
    defaultMessage: 'Cancel',
    description: 'Leaves the photo as it was',
  },
  reset: { id: 'post-flow.photo-edit.reset', defaultMessage: 'Reset', description: 'Takes all changes back' },
  rotate: {
    id: 'post-flow.photo-edit.rotate',
    defaultMessage: 'Rotate',
    description: 'Turns the photo to the right',
  },
  done: { id: 'post-flow.photo-edit.done', defaultMessage: 'Done', description: 'Keeps the changed photo' },
  zoomIn: {
    id: 'post-flow.photo-edit.zoom-in',
    defaultMessage: 'Zoom in',
    description: 'Button that shows less of the photo, larger',
  },
  zoomOut: {
    id: 'post-flow.photo-edit.zoom-out',
    defaultMessage: 'Zoom out',
    description: 'Button that shows more of the photo, smaller',
  },
  photo: {
    id: 'post-flow.photo-edit.photo',
    defaultMessage: 'The photo that you’re editing',
    description: 'Names the photo to screen readers',
  },
});
