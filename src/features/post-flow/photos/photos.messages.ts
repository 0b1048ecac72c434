import { defineMessage, defineMessages } from 'react-intl';

export const photoMessages = defineMessages({
  take: {
    id: 'post-flow.take-photo',
    defaultMessage: 'Take photo',
    description: 'Button that opens the camera',
  },
  select: {
    id: 'post-flow.select-photo',
    defaultMessage: 'Select photo',
    description: 'Button that opens the photos of the phone',
  },
  instruction: {
    id: 'post-flow.add-cover-photo-instruction',
    defaultMessage: 'Add your cover photo first.',
    description: 'Below the buttons that add the first photo',
  },
  cover: {
    id: 'post-flow.cover-photo',
    defaultMessage: 'Cover photo',
    description: 'Over the photo that buyers see first',
  },
  add: { id: 'post-flow.add-photo', defaultMessage: 'Add photo', description: 'Tile that adds more photos' },
  tapToEdit: {
    id: 'post-flow.tap-to-edit',
    defaultMessage: 'Tap on photos to edit them.',
    description: 'Hint below the photos of an item',
  },
  rearrange: {
    id: 'post-flow.photo-rearrange',
    defaultMessage: 'Hold and drag photos to change their order.',
    description: 'Hint below the photos of an item',
  },
  edit: {
    id: 'post-flow.photo-selection.action-sheet-menu.edit',
    defaultMessage: 'Edit',
    description: 'Choice for a photo',
  },
  setAsCover: {
    id: 'post-flow.photo-selection.action-sheet-menu.set-as-cover-photo',
    defaultMessage: 'Set as cover photo',
    description: 'Choice for a photo',
  },
  remove: {
    id: 'post-flow.photo-selection.action-sheet-menu.remove',
    defaultMessage: 'Remove',
    description: 'Choice for a photo',
  },
  cancel: {
    id: 'post-flow.photo-selection.action-sheet-menu.cancel',
    defaultMessage: 'Cancel',
    description: 'Closes the choices for a photo',
  },
  removeCover: {
    id: 'post-flow.cover-photo.remove',
    defaultMessage: 'Remove cover photo',
    description: 'Names the button with the bin to screen readers',
  },
  titleLabel: {
    id: 'post-flow.listing-title-input',
    defaultMessage: 'Title',
    description: 'Label of the field for the title of an item for sale',
  },
  titleHelp: {
    id: 'post-flow.listing-title-input-help',
    defaultMessage: 'For example: brand, model, color, and size.',
    description: 'Below the field for the title',
  },
  description: {
    id: 'post-flow.details-description',
    defaultMessage: 'Description',
    description: 'Heading of the field for the description of an item for sale',
  },
  optional: {
    id: 'post-flow.optional-field',
    defaultMessage: '(optional)',
    description: 'Follows a heading',
  },
  descriptionHint: {
    id: 'post-flow.description.placeholder',
    defaultMessage: 'What should buyers know about it?',
    description: 'Stands in the empty field for the description',
  },
  coverHere: {
    id: 'image-picker.cover-image-lbl',
    defaultMessage: 'Cover',
    description: 'Marks the place of the first photo, in a box 48 points wide',
  },
  done: {
    id: 'image-picker.done-btn',
    defaultMessage: 'Done',
    description: 'Button that takes the photos over',
  },
});

export const countMessage = defineMessage<{ selectedPhotoCount: number; maxNumberOfPhotos: number }>({
  id: 'post-flow.photo-selection-limit',
  defaultMessage: '{selectedPhotoCount} of {maxNumberOfPhotos}',
  description: 'How many photos are chosen',
});

export const limitMessage = defineMessage<{ maxNumberOfPhotos: number }>({
  id: 'post-flow.photo-selection-limit-reached',
  defaultMessage: 'You can add up to {maxNumberOfPhotos} photos',
  description: 'Shown when somebody chooses one photo too many',
});

export const photoMessage = defineMessage<{ place: number }>({
  id: 'post-flow.photo-selection.photo',
  defaultMessage: 'Photo {place}',
  description: 'Names a photo to screen readers by its place',
});
